/*
 * Renders MapServiceAreas against the real ServiceStore and organisation state, and reads the
 * result from the polygons and stop markers that appear. The zone tests compare the corners of
 * each polygon with merging off and on, then the filter for valid areas. The stop tests cover the
 * zoom limit, the hideStops switch and what happens when there are too many stops to draw all at
 * once. Each test sets the shared stores itself, through seeZones and the list of stops.
 */
import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Position } from '@/domain/records/Geometry';
import type { Organization } from '@/domain/records/Organization';
import type { Stop } from '@/domain/records/Stop';
import { Marker } from '../../test/mapDouble';
import { MapServiceAreas } from './MapServiceAreas';

/**
 * One degree wide and high. The first position is repeated at the end, as GeoJSON asks of a ring,
 * so a square counts 5 corners.
 */
const square = (west: number): Position[] => [
  [west, 0],
  [west + 1, 0],
  [west + 1, 1],
  [west, 1],
  [west, 0],
];
/**
 * One west edge makes a Polygon, several make a MultiPolygon with a square for each.
 */
const zone = (serviceId: string, ...wests: number[]): ZoneEntry => ({
  serviceId,
  direction: ZoneDirection.Any,
  area:
    wests.length === 1
      ? { type: 'Polygon', coordinates: [square(wests[0]!)] }
      : { type: 'MultiPolygon', coordinates: wests.map((west) => [square(west)]) },
});
/**
 * An area without any ring, which must add no polygon and must not break the merging of the
 * others.
 */
const withoutRing: ZoneEntry = { ...zone('s', 0), area: { type: 'Polygon', coordinates: [] } };
/**
 * The keys become the area ids. The cast allows an organisation that has nothing but its flags.
 */
const seeZones = (zones: Record<string, ZoneEntry>, featureFlags: FeatureFlag[] = []) =>
  runInAction(() => {
    ServiceStore.zonesMap = new Map(Object.entries(zones));
    AuthenticatorHelper.organization = { featureFlags } as unknown as Organization;
  });
const corners = () =>
  screen.queryAllByTestId('polygon').map((each) => each.props.coordinates.length);

/**
 * Squares at 0 and 1 share an edge and merge into one rectangle, again with 5 corners. Squares at
 * 0 and 5 don't touch, so they stay two even when merged.
 */
const cases: { zones: Record<string, ZoneEntry>; merged: number[]; apart: number[] }[] = [
  { zones: {}, merged: [], apart: [] },
  { zones: { a: zone('s', 0) }, merged: [5], apart: [5] },
  { zones: { a: zone('s', 0), b: zone('s', 1) }, merged: [5], apart: [5, 5] },
  { zones: { a: zone('s', 0), b: zone('s', 5) }, merged: [5, 5], apart: [5, 5] },
  { zones: { a: zone('s', 0, 5) }, merged: [5, 5], apart: [5, 5] },
  { zones: { a: zone('s', 0), b: withoutRing }, merged: [5], apart: [5] },
];
test.each(cases)('corners of $zones: $apart, merged $merged', ({ zones, merged, apart }) => {
  seeZones(zones);
  render(<MapServiceAreas />);
  expect(corners()).toEqual(apart);
  // The second render then starts afresh, with the flag already set.
  screen.unmount();

  seeZones(zones, [FeatureFlag.MergeZonesOnRider]);
  render(<MapServiceAreas />);
  expect(corners()).toEqual(merged);
});

// Both ids must belong to the same zone. Area b with service one matches nothing, although each
// exists, while an empty list switches the filter off.
test('only valid zones show, unless none is named', () => {
  seeZones({ a: zone('one', 0), b: zone('two', 5) });
  const valid = { areaId: 'b', serviceId: 'two' };
  render(<MapServiceAreas validAreaList={[valid]} />);
  expect(corners()).toHaveLength(1);
  screen.rerender(<MapServiceAreas validAreaList={[]} />);
  expect(corners()).toHaveLength(2);
  screen.rerender(<MapServiceAreas validAreaList={[{ ...valid, serviceId: 'one' }]} />);
  expect(corners()).toHaveLength(0);
});

describe('stops', () => {
  // Stop number n stands at longitude n on the equator, so a region's centre tells which stop it
  // shows.
  const stops = (count: number) =>
    Array.from(
      { length: count },
      (_, at) => ({ id: `${at}`, location: buildPoint(at, 0) }) as Stop,
    );
  // With 0.49 the view reaches 0.245 degrees to each side and holds at most one stop, and it is
  // just close enough for stops to be drawn.
  const at = (longitude: number, delta = 0.49) => ({
    latitude: 0,
    longitude,
    latitudeDelta: delta,
    longitudeDelta: delta,
  });

  // Without zones the rendered tree holds stop markers only, so counting its nodes counts stops.
  beforeEach(() => seeZones({}));

  // Uses 21 stops, one more than the 20 that are all drawn at once in the next test.
  test('of many, those show that have been in view, each drawn once', () => {
    runInAction(() => (ServiceStore.stopsInAvailableZones = stops(21)));
    const draw = jest.spyOn(Marker.prototype, 'render');
    const { toJSON, rerender } = render(<MapServiceAreas mapRegion={at(7)} />);
    // toJSON gives null, one node or an array of them. Wrapping and flattening makes all three
    // countable.
    const count = () => [toJSON()].flat().filter(Boolean).length;
    expect(count()).toBe(1);
    rerender(<MapServiceAreas mapRegion={at(3)} />);
    // Still shows stop 3 and no new one, so the count stays at 2 and neither marker is rendered
    // again.
    rerender(<MapServiceAreas mapRegion={at(3.1)} />);
    expect(count()).toBe(2);
    expect(draw).toHaveBeenCalledTimes(2);

    // Too far out, so every stop goes. Close again at 5, stops 7 and 3 return along with 5: what
    // was seen outlives the zooming out.
    rerender(<MapServiceAreas mapRegion={at(3, 5)} />);
    expect(count()).toBe(0);
    rerender(<MapServiceAreas mapRegion={at(5)} />);
    expect(count()).toBe(3);
  });

  // All 20 show although the region holds only stop 3. A delta of exactly 0.5 already hides them.
  test.each([
    { region: at(3), hideStops: false, shown: 20 },
    { region: at(3, 0.5), hideStops: false, shown: 0 },
    { region: at(3), hideStops: true, shown: 0 },
    { region: null, hideStops: false, shown: 0 },
  ])('of 20, $shown show at $region, hidden $hideStops', ({ region, hideStops, shown }) => {
    runInAction(() => (ServiceStore.stopsInAvailableZones = stops(20)));
    const { toJSON } = render(<MapServiceAreas mapRegion={region} hideStops={hideStops} />);
    expect([toJSON()].flat().filter(Boolean)).toHaveLength(shown);
  });
});
