import { buildPoint } from '@/domain/geography/buildPoint';
import { EmptyVehicleSplittingSlotBinCalculator } from './EmptyVehicleSplittingSlotBinCalculator';
import { LocationInferringSlotBinCalculator } from './LocationInferringSlotBinCalculator';
import type { Slot, SlotBin } from './Slot';
import { SlotBinCalculator } from './SlotBinCalculator';

const PLACES: Record<string, Slot['scheduledLocation']> = {
  here: buildPoint(-123.1, 49.2),
  there: buildPoint(-123.2, 49.2),
  // Two metres apart: the first two in one cell, the next beyond its edge.
  west: buildPoint(0.000005, 0.00001),
  middle: buildPoint(0.000023, 0.00001),
  east: buildPoint(0.000044, 0.00001),
};

/** "pickup a here": kind, request, place. Without a place the slot has no location. */
const read = (text: string): Slot => {
  const [type, requestId, place = ''] = text.split(' ');
  return { id: text, type: type as Slot['type'], requestId, scheduledLocation: PLACES[place] };
};
const ids = (bins: SlotBin[]) => bins.map(({ slots }) => slots.map(({ id }) => id));

const calculators = {
  plain: SlotBinCalculator,
  inferring: LocationInferringSlotBinCalculator,
  splitting: EmptyVehicleSplittingSlotBinCalculator,
};

test.each<[keyof typeof calculators, string[][]]>([
  ['plain', []],
  ['plain', [['pickup a west', 'pickup b middle'], ['pickup c east']]],
  ['plain', [['pickup a here'], ['pickup b there'], ['dropoff a here']]],
  ['plain', [['pickup a here'], ['driverBreak - here'], ['dropoff a here', 'pickup b here']]],
  ['inferring', []],
  [
    'inferring',
    [
      ['startLocation -', 'pickup a here'],
      ['dropoff a there', 'endLocation -'],
    ],
  ],
  ['splitting', []],
  ['splitting', [['pickup a'], ['dropoff a']]],
  ['splitting', [['pickup a here', 'dropoff a here'], ['pickup b here']]],
  ['splitting', [['dropoff c here', 'dropoff d here']]],
  ['splitting', [['dropoff c here'], ['pickup b here']]],
  ['splitting', [['pickup b here', 'dropoff c here']]],
  ['splitting', [['routeStop - here'], ['pickup a here']]],
])('the %s calculator makes the bins %j', (calculator, bins) => {
  const slots = bins.flat().map(read);
  const before = structuredClone(slots);
  expect(ids(calculators[calculator].binByGeohash(slots))).toEqual(bins);
  expect(slots).toEqual(before);
});

test('a slot without a location fails the plain calculator; inferring needs one location at least', () => {
  const slots = ['startLocation -', 'pickup a here'].map(read);
  expect(() => SlotBinCalculator.binByGeohash(slots)).toThrow(
    expect.objectContaining({
      message: 'every slot should have a scheduled location',
      metadata: { slot: slots[0] },
    }),
  );
  expect(LocationInferringSlotBinCalculator.binByGeohash([read('pickup a')])).toEqual([]);
});
