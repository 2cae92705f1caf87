import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';
import type { Position } from '@/domain/records/Geometry';
import { ArcBuilder } from './ArcBuilder';
import { GeoJsonUtils } from './GeoJsonUtils';
import { GeographyConstants } from './GeographyConstants';
import { PolylineUtils } from './PolylineUtils';
import { StoredGeometryGetter } from './StoredGeometryGetter';
import { buildLineString } from './buildLineString';
import { buildPoint } from './buildPoint';
import { buildPolygon } from './buildPolygon';

const METRES_PER_DEGREE = 111_195.08;

describe('a polygon', () => {
  const ringEndingAt = (end: Position): Position[] => [[10.00001, 60.00001], [10.1, 60], [10.1, 60.1], end]; // prettier-ignore

  test('may end a metre from its start, and keeps that end', () => {
    const ring = ringEndingAt([10.000015, 60.000012]);
    expect(buildPolygon([[], [[1, 1]], ring]).coordinates[2]).toBe(ring);
  });

  test('that is open is refused', () => {
    const coordinates = [ringEndingAt([10.0001, 60.0001]), ringEndingAt([11, 61])];
    const build = () => buildPolygon(coordinates);
    expect(build).toThrow(BadArgumentsError);
    expect(build).toThrow(
      'Every face in a GeoJSON polygon must have the first point equal to the last point (first: {"type":"Point","coordinates":[10.00001,60.00001]}, last: {"type":"Point","coordinates":[10.0001,60.0001]})',
    );
    expect(build).toThrow(expect.objectContaining({ metadata: { coordinates } }));
  });

  test('covers the world', () => {
    expect(GeographyConstants.GLOBAL_POLYGON.coordinates[0]).toHaveLength(5);
  });
});

describe('an arc', () => {
  const northOf = (metres: number) => buildPoint(10, 60 + metres / METRES_PER_DEGREE);
  const eastOf = (metres: number) => buildPoint(metres / METRES_PER_DEGREE, 0);

  test('is straight below 50 m', () => {
    expect(ArcBuilder.buildArc(northOf(0), northOf(49)).coordinates).toHaveLength(2);
    const { coordinates } = ArcBuilder.buildArc(northOf(0), northOf(50));
    expect(coordinates).toHaveLength(53);
    expect(coordinates.slice(0, 2)).toEqual([[10, 60], [10, 60]]); // prettier-ignore
    expect(coordinates.at(-1)).toEqual(coordinates.at(-2));
  });

  // The middle of the curve lies half way to its control point.
  test.each([
    ['east, 2000 m', eastOf(0), eastOf(2000), [1000 / METRES_PER_DEGREE, 0.00025]],
    ['west, 2001 m', eastOf(2001), eastOf(0), [1000.5 / METRES_PER_DEGREE, 0.0050835]],
    ['south, 2000 m', northOf(2000), northOf(0), [9.99975, 60 + 1000 / METRES_PER_DEGREE]],
  ])('bends north, or west on a meridian: %s', (_, from, to, [longitude, latitude]) => {
    const middle = ArcBuilder.buildArc(from, to).coordinates[26]!;
    expect(middle[0]).toBeCloseTo(longitude!, 7);
    expect(middle[1]).toBeCloseTo(latitude!, 7);
  });
});

test('encoded lines put the latitude first, ours the longitude', () => {
  // The example published with the format.
  const encoded = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';
  const line = buildLineString([[-120.2, 38.5], [-120.95, 40.7], [-126.453, 43.252]]); // prettier-ignore
  expect(PolylineUtils.decodePolyline(encoded)).toEqual(line);
  expect(PolylineUtils.encodeLineString(line)).toBe(encoded);
  expect(PolylineUtils.decodePolyline(encoded, 6).coordinates[0]).toEqual([-12.02, 3.85]);
  expect(PolylineUtils.decodePolyline('').coordinates).toEqual([]);
});

test.each([
  [GeoJsonUtils.isFeature, { type: 'Feature', geometry: null }, true],
  [GeoJsonUtils.isFeature, { type: 'Feature' }, false],
  [GeoJsonUtils.isFeatureCollection, { type: 'FeatureCollection', features: [] }, true],
  [GeoJsonUtils.isFeatureCollection, { type: 'FeatureCollection' }, false],
  [GeoJsonUtils.isValidGeometry, { type: 'MultiPolygon', coordinates: [] }, true],
  [GeoJsonUtils.isValidGeometry, { type: 'GeometryCollection', coordinates: [] }, false],
  [GeoJsonUtils.isValidGeometry, { type: 'Point', coordinates: '1,2' }, false],
  [GeoJsonUtils.isValidGeometry, null, false],
])('%p of %j is %p', (test, value, result) => {
  expect(test(value)).toBe(result);
});

test('a stored geometry is stripped to its two members', () => {
  const stored = { ...buildPoint(1, 2), crs: { type: 'name' } };
  expect(StoredGeometryGetter.getNullableGeometryValue(stored)).toEqual(buildPoint(1, 2));
  expect(StoredGeometryGetter.getNullableGeometryValue(null)).toBeNull();
});
