import type { SlotType } from '@/domain/enumerations/SlotType';
import {
  getAllSlots,
  getRequestId,
  isIntermediateSlot,
  isMatchedRequestSlot,
  isTerminalSlot,
} from './routeSlots';

test.each<[SlotType, { terminal: boolean; matched: boolean; intermediate: boolean }]>([
  ['startLocation', { terminal: true, matched: false, intermediate: false }],
  ['endLocation', { terminal: true, matched: false, intermediate: false }],
  ['pickup', { terminal: false, matched: true, intermediate: true }],
  ['dropoff', { terminal: false, matched: true, intermediate: true }],
  ['routeStop', { terminal: false, matched: false, intermediate: true }],
  ['driverBreak', { terminal: false, matched: false, intermediate: true }],
  ['vehicleLocation', { terminal: false, matched: false, intermediate: false }],
])('a slot of type %s is %p', (slotType, { terminal, matched, intermediate }) => {
  const slot = { slotType, requestId: 'r1' };
  expect(isTerminalSlot(slot)).toBe(terminal);
  expect(isMatchedRequestSlot(slot)).toBe(matched);
  expect(isIntermediateSlot(slot)).toBe(intermediate);
  expect(getRequestId(slot)).toBe(matched ? 'r1' : undefined);
});

test('a route lists its start, its stops in order and its end, if it has one', () => {
  const [start, stop, end] = [
    buildSlot('startLocation'),
    buildSlot('pickup'),
    buildSlot('endLocation'),
  ];
  expect(getAllSlots({ start, stops: [stop], end })).toEqual([start, stop, end]);
  expect(getAllSlots({ start, stops: [], end: null })).toEqual([start]);
});

const buildSlot = (slotType: SlotType) => ({ slotType });
