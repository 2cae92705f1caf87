import type { ZoneEntry } from '@/app/services/ServiceStore';
import { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import { buildPoint } from '@/domain/geography/buildPoint';
import { PointValidator } from './PointValidator';

const { Any, Pickup, Dropoff } = ZoneDirection;

/** A zone one degree high, from one longitude to another. */
const strip = (
  serviceId: string,
  west: number,
  east: number,
  direction?: ZoneDirection,
): ZoneEntry => {
  const ring: [number, number][] = [
    [west, 0],
    [east, 0],
    [east, 1],
    [west, 1],
    [west, 0],
  ];
  return { serviceId, direction, area: { type: 'Polygon', coordinates: [ring] } } as ZoneEntry;
};
const zones = new Map([
  ['north', strip('A', 0, 10, Any)],
  // Both ends, too.
  ['south', strip('B', 20, 30)],
  ['out', strip('A', 40, 50, Dropoff)],
  ['in', strip('B', 40, 45, Pickup)],
  ['from', strip('A', 60, 70, Pickup)],
]);
const at = (longitude: number) => buildPoint(longitude, 0.5);

const pickupOutside = "Pickup isn't in service area, set location on map or type new address";
const dropoffOutside = "Dropoff isn't in service area, set location on map or type new address";
const pickupUnserved =
  "Pickup isn't available to the dropoff, set location on map or type new address";
const dropoffUnserved =
  "Dropoff isn't available from the pickup, set location on map or type new address";

test.each([
  ['within one service', 5, 6, 'origin', null, null],
  ['both outside', 15, 16, 'origin', pickupOutside, dropoffOutside],
  ['a pickup where only drop-offs are', 48, 5, 'destination', pickupUnserved, null],
  ['a drop-off where only pickups are', 5, 65, 'origin', null, dropoffUnserved],
  ['two services, the origin fixed', 5, 25, 'origin', null, dropoffUnserved],
  ['two services, the destination fixed', 5, 25, 'destination', pickupUnserved, null],
  [
    'a drop-off in a zone where the fixed end’s service only picks up',
    25,
    42,
    'origin',
    null,
    null,
  ],
] as const)('%s', (_, origin, destination, reference, pickupError, dropoffError) => {
  const validator = new PointValidator(zones, true);
  const errors = validator.validatePickupAndDropoff(at(origin), at(destination), reference);
  const expected = { origin: pickupError, destination: dropoffError };
  expect(errors).toEqual(pickupError || dropoffError ? expected : null);
});

test.each([
  { isActive: true, other: null, field: 'origin', ids: ['north', 'from', 'south', 'in'] },
  { isActive: true, other: 15, field: 'destination', ids: ['north', 'out', 'south'] },
  { isActive: true, other: 5, field: 'destination', ids: ['north', 'out'] },
  { isActive: false, other: 5, field: 'origin', ids: ['north', 'out', 'from', 'south', 'in'] },
] as const)('with $other as the other end, the $field may lie in $ids', (row) => {
  const validator = new PointValidator(zones, row.isActive);
  const areas = validator.getValidAreaList(row.other && at(row.other), row.field);
  expect(areas.map(({ areaId }) => areaId)).toEqual(row.ids);
});

test('where nobody asks for it, no place is wrong', () => {
  const validator = new PointValidator(zones, false);
  expect(validator.validatePoint(at(15), 'origin')).toBeNull();
  expect(validator.validatePickupAndDropoff(at(15), at(16), 'origin')).toBeNull();
});
