/*
 * Checks the geometry behind the map's markers: which ends of a trip count as separate places,
 * what the camera frames, how walking lines run, what is visible and where labels are anchored.
 * Most cases sit on both sides of a limit. The trips come from mappedRequest with a few fields
 * changed, and lie close to latitude and longitude zero, where distances are easy to reckon.
 */
import { SlotType } from '@/domain/enumerations/SlotType';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import { mappedRequest } from '../../test/mappedRequest';
import { MapMarkerHelper } from './MapMarkerHelper';
import { getAnchorForMarker } from './markerLabels';
import { areIndividualMarkersVisible, isPointVisible } from './regions';
import { WalkingPolylineInfoBuilder } from './WalkingPolylineInfoBuilder';

/**
 * One metre in degrees of latitude. Five of them put the scheduled dropoff 5 m north of the
 * requested one.
 */
const METRE = 1 / 111_195;

// Both limits must be reached: 5 m and 10 s are enough, while 4 m or 9 s is not. A missing place
// or duration counts as no walk.
test.each([
  { metres: 4, walk: 60, shown: false },
  { metres: 5, walk: 9, shown: false },
  { metres: 5, walk: 10, shown: true },
  { metres: 5, walk: null, shown: false },
  { metres: null, walk: 60, shown: false },
])('$metres m and a walk of $walk s apart, the end has a marker of its own: $shown', (row) => {
  const trip = mappedRequest({
    requestedDropoffLocation: buildPoint(0, 0),
    scheduledDropoffLocation: row.metres === null ? null : buildPoint(0, row.metres * METRE),
    dropoffWalkingDuration: row.walk,
  });
  expect(MapMarkerHelper.showEndLocation(trip)).toBe(row.shown);
});

// With a radius the requested pickup is used, at latitude 0.001. Without one it is the scheduled
// pickup, at 0.
test('a pickup area is framed whole, in place of the walk to a stop', () => {
  const [area, stop] = [300, null].map((scheduledPickupRadius) =>
    mappedRequest({ scheduledPickupRadius }),
  );
  expect(MapMarkerHelper.getPickupLocation(area!)).toEqual(buildPoint(0, 0.001));
  expect(MapMarkerHelper.getPickupLocation(stop!)).toEqual(buildPoint(0, 0));
  // The line's only point is the requested pickup.
  expect(MapMarkerHelper.getAllCoordinates(stop!)).toHaveLength(4);
  // The first two entries are the requested and the scheduled pickup, which differ here. What
  // follows is the edge of the area, and the set shrinks to one value only if every point is 300 m
  // from the requested pickup.
  const away = MapMarkerHelper.getPickupMarkerCoordinates(area!)
    .slice(2)
    .map((at) => Geography.distance(buildPoint(at.longitude, at.latitude), buildPoint(0, 0.001)));
  expect(new Set(away)).toEqual(new Set([300]));
});

test('what the platform leaves out of a trip isn’t framed', () => {
  // The types allow only null, so the cast lets undefined through. Just the requested pickup and
  // dropoff remain.
  const absent = undefined as unknown as null;
  const trip = mappedRequest({ scheduledPickupLocation: absent, scheduledDropoffLocation: absent });
  expect(MapMarkerHelper.getAllCoordinates(trip)).toHaveLength(2);
});

// A walk of 0 seconds still gives a line; a missing duration, polyline or scheduled place gives
// none. The pickup walk ends at the scheduled place, the dropoff walk starts there.
test.each([
  { slot: SlotType.Pickup, changes: { pickupWalkingDuration: 0 }, line: [0.001, 0] },
  { slot: SlotType.Pickup, changes: { pickupWalkingPolyline: null }, line: undefined },
  { slot: SlotType.Pickup, changes: { scheduledPickupLocation: null }, line: undefined },
  { slot: SlotType.Dropoff, changes: {}, line: [0, 0.001] },
  { slot: SlotType.Dropoff, changes: { dropoffWalkingDuration: null }, line: undefined },
])('the walk at the $slot with $changes runs along the latitudes $line', (row) => {
  const walk = WalkingPolylineInfoBuilder.build(mappedRequest(row.changes), row.slot);
  expect(walk?.walkingPolyline.map(({ latitude }) => latitude)).toEqual(row.line);
});

test('edges of the visible region count, and stops show below half a degree', () => {
  const region = { latitude: 0, longitude: 10, latitudeDelta: 0.5, longitudeDelta: 0.4 };
  expect(isPointVisible([10.2, 0.25], region)).toBe(true);
  expect(isPointVisible([10.2, 0.26], region)).toBe(false);
  expect(areIndividualMarkersVisible(region)).toBe(false);
  expect(areIndividualMarkersVisible({ ...region, latitudeDelta: 0.49 })).toBe(true);
});

// The label moves away from the other marker. One to the east gives x 1.1, which puts the label
// west of its place; one to the south gives y 1.3, which puts it above.
test.each([
  { other: null, x: -0.1, y: -0.3 },
  { other: [1, 1], x: 1.1, y: -0.3 },
  { other: [1, -1], x: 1.1, y: 1.3 },
  { other: [-1, -1], x: -0.1, y: 1.3 },
  { other: [-1, 1], x: -0.1, y: -0.3 },
])('a label beside a marker at $other is anchored at $x, $y', ({ other, x, y }) => {
  // The list also holds the label's own place, so with no other marker the result is the same as
  // for one in the north-west.
  const others = [{ latitude: 0, longitude: 0 }];
  if (other) others.push({ longitude: other[0]!, latitude: other[1]! });
  expect(getAnchorForMarker(others, buildPoint(0, 0), 64)).toEqual({ x, y });
});
