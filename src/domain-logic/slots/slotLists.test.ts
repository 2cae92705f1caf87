/*
 * Tests three helpers that work on plain arrays of slots: one gives slots without a place the
 * place of a neighbour, one sorts slots, and one joins the two slots of a request or duty into a
 * pair. The slots are minimal objects with just the fields a case needs. Expected pairs carry
 * array indexes as well as slots, so the order of the sample lists matters.
 */
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Slot } from './Slot';
import { SlotListLocationExtractor } from './SlotListLocationExtractor';
import { SlotOrdering } from './SlotOrdering';
import { SlotPairMap } from './SlotPairMap';

const [a, b] = [buildPoint(1, 1), buildPoint(2, 2)];
const start: Slot = { type: 'startLocation' };
const end: Slot = { type: 'endLocation' };
const at = (scheduledLocation: Slot['scheduledLocation'], type: Slot['type'] = 'pickup'): Slot => ({
  type,
  scheduledLocation,
});

// In the second list the start takes `a` from the slot before it and the end takes `b` from the
// slot after it. Lists without any place give an empty result, not an error.
test.each([
  [
    [start, at(a), at(b), end],
    [a, a, b, b],
  ],
  [
    [at(a), start, end, at(b)],
    [a, a, b, b],
  ],
  [[start, end], []],
  [[at(null)], []],
  [[], []],
])('the locations of %j', (slots, locations) => {
  const populated = SlotListLocationExtractor.populateLocations(slots);
  expect(populated).toEqual(
    locations.map((scheduledLocation, i) => ({ ...slots[i], scheduledLocation })),
  );
});

// Nothing follows the start in the first list and nothing precedes the end in the second, so the
// search runs off the array. A pickup may not borrow a place at all.
test.each([
  [[at(a), start], 'Array index out of bounds'],
  [[end, at(a)], 'Array index out of bounds'],
  [[at(a), at(null)], 'Slot of type pickup should always have a scheduled location'],
])('%j has a slot without a place', (slots, message) => {
  expect(() => SlotListLocationExtractor.extractLocations(slots)).toThrow(message);
});

test('a place is found however many slots lie before it', () => {
  // A search that called itself once per slot could run out of stack at this length.
  const slots = [...Array<Slot>(16_000).fill(start), at(a)];
  expect(SlotListLocationExtractor.getLocationFromNeighbor(0, slots)).toBe(a);
});

test('slots stand in order of time, kind and id, and what lacks one comes last', () => {
  // A time of 0 is a real time and comes first. Ids compare by character code, so 'Z' precedes
  // 'a', and an empty id counts as lacking. The type 'constructor' must not be mistaken for a
  // property that every object inherits.
  const sorted: Slot[] = [
    { scheduledTs: 0, type: 'driverBreak', id: 'z' },
    { scheduledTs: 5, type: 'startLocation', id: 'z' },
    { scheduledTs: 5, type: 'vehicleLocation', id: 'y' },
    { scheduledTs: 5, type: 'pickup', id: 'Z' },
    { scheduledTs: 5, type: 'pickup', id: 'a' },
    { scheduledTs: 5, type: 'pickup', id: 'é' },
    { scheduledTs: 5, type: 'pickup', id: '' },
    { scheduledTs: 5, type: 'dropoff', id: 'a' },
    { scheduledTs: 5, type: 'routeStop', id: 'a' },
    { scheduledTs: 5, type: 'endLocation', id: 'a' },
    { scheduledTs: 5, type: 'driverBreak', id: 'a' },
    { scheduledTs: 5, type: 'constructor' as never, id: 'a' },
    { type: 'startLocation', id: 'a' },
  ];
  // `reverse` works in place, so a copy is reversed and `sorted` keeps the expected order.
  expect(SlotOrdering.sortSlots([...sorted].reverse())).toEqual(sorted);
});

test('pairs are found by request and by duty', () => {
  const slots: Slot[] = [
    { type: 'pickup', requestId: 'r1', dutyId: 'd1' },
    { type: 'startLocation', dutyId: 'd1', requestId: '' },
    { type: 'pickup', requestId: 'r1', id: 'later' },
    { type: 'dropoff', requestId: 'r1' },
    { type: 'routeStop', dutyId: 'd2' },
  ];
  const pairs = new SlotPairMap(slots);
  // The pickup at index 2 replaces the one at index 0, which has the same request.
  const ride = { first: slots[2], firstIndex: 2, second: slots[3], secondIndex: 3 };
  expect(pairs.getAllPairs()).toEqual([{ first: slots[1], firstIndex: 1 }, {}, ride]);
  expect(pairs.getAllRequestPairs()).toEqual([ride]);

  const limit = { type: 'relative' as const, maxOffset: 60 };
  const [pickup, , , dropoff, stop] = slots as [Slot, Slot, Slot, Slot, Slot];
  expect(pairs.getBase(dropoff, { ...limit, direction: 'after' })).toEqual({
    baseSlot: slots[2],
    baseIndex: 2,
  });
  expect(pairs.getBase(pickup, { ...limit, direction: 'before' })).toEqual({
    baseSlot: dropoff,
    baseIndex: 3,
  });
  // A known duty without a first slot gives an empty base, while an unknown duty gives undefined.
  expect(pairs.getBase(stop, { ...limit, direction: 'after' })).toEqual({});
  expect(
    pairs.getBase({ ...stop, dutyId: 'd3' }, { ...limit, direction: 'after' }),
  ).toBeUndefined();
  expect(() => new SlotPairMap([{ type: 'pickup' }])).toThrow('Found slot with undefined dutyId');
});
