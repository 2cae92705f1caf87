import { BadRequestError } from '@/domain/errors/BadRequestError';
import type { LineString, MultiPolygon, Polygon, Position } from '@/domain/records/Geometry';
import { Geography } from './Geography';
import { WholeGeography } from './WholeGeography';
import { buildLineString } from './buildLineString';
import { buildPoint } from './buildPoint';

const METRES_PER_DEGREE = 111_195.08;
const vancouver = buildPoint(-123.1207, 49.2827);
const burnaby = buildPoint(-122.9749, 49.2488);

const northOf = (metres: number) => buildPoint(10, 60 + metres / METRES_PER_DEGREE);
const square = (west: number, south: number, size: number): Position[] => [
  [west, south],
  [west + size, south],
  [west + size, south + size],
  [west, south + size],
  [west, south],
];
const polygon = (...coordinates: Position[][]): Polygon => ({ type: 'Polygon', coordinates });

// The expected numbers were worked out with vectors on a sphere of 6371008.8 m.
test('measures are right on the globe', () => {
  expect(Geography.distance(vancouver, burnaby)).toBe(11231);
  expect(Geography.distance(buildPoint(10.7522, 59.9139), buildPoint(-74.006, 40.7128))).toBe(
    5914936,
  );
  expect(Geography.distance(buildPoint(179.9, -17), buildPoint(-179.9, -17))).toBe(21267);
  expect(Geography.bearing(vancouver, burnaby)).toBeCloseTo(109.55622, 4);
  expect(Geography.bearing(burnaby, vancouver)).toBeCloseTo(-70.3333, 4);
  expect(Geography.bearing(vancouver, buildPoint(-123.1207, 49.2827))).toBeNull();
  expect(Geography.area(polygon(square(-123.1, 49.2, 0.1)))).toBeCloseTo(80709463.24, 0);

  const [longitude, latitude] = Geography.destination(vancouver, 500, -135).coordinates;
  expect(longitude).toBeCloseTo(-123.1255739, 7);
  expect(latitude).toBeCloseTo(49.2795203, 7);
});

test('distances are whole metres, halves upwards', () => {
  expect([0.4, 0.51, 30.4, 30.6].map((m) => Geography.distance(northOf(0), northOf(m)))).toEqual([
    0, 1, 30, 31,
  ]);
});

test('every corner of a circle lies at its radius', () => {
  const [outline = []] = Geography.circle(vancouver, 400).coordinates;
  expect(outline.length).toBeGreaterThan(30);
  expect(new Set(outline.map((at) => Geography.distance(vancouver, buildPoint(...at))))).toEqual(
    new Set([400]),
  );
});

test('points are equal within a tolerance, else within a geohash cell', () => {
  expect(Geography.arePointsEqual(northOf(0), northOf(30.4), 30)).toBe(true);
  expect(Geography.arePointsEqual(northOf(0), northOf(30.6), 30)).toBe(false);

  expect(Geography.geohash(buildPoint(10.40744, 57.64911))).toBe('u4pruydqq');
  // A dividing line belongs to the cell below it and to its west.
  expect(Geography.geohash(buildPoint(0, 0))).toBe('7zzzzzzzz');
  const justNorth = buildPoint(0, 0.0000001);
  expect(Geography.arePointsEqual(buildPoint(0, 0), justNorth)).toBe(false);
  expect(Geography.arePointsEqual(buildPoint(0, 0.00003), justNorth, 0)).toBe(true);
});

describe('inside', () => {
  const zone = polygon(square(0, 0, 10), square(4, 4, 2));
  // Its end lies 10 cm from its start.
  const almostClosed = polygon([
    [0, 0],
    [10, 0],
    [10, 10],
    [0, 10],
    [0.000001, 0.000001],
  ]);
  const openOnOneSide = polygon([
    [0, 0],
    [10, 0],
    [10, 10],
    [0, 10],
    [0, 0.000001],
  ]);
  const islands: MultiPolygon = {
    type: 'MultiPolygon',
    coordinates: [[square(20, 20, 1)], [square(0, 0, 2)]],
  };

  test.each([
    { place: 'the middle', at: [2, 2], area: zone, inside: true },
    { place: 'the outer edge', at: [10, 5], area: zone, inside: true },
    { place: 'a corner', at: [0, 0], area: zone, inside: true },
    { place: 'the edge of a hole', at: [4, 5], area: zone, inside: true },
    { place: 'a hole', at: [5, 5], area: zone, inside: false },
    { place: 'outside', at: [10.0001, 5], area: zone, inside: false },
    { place: 'an outline that nearly closes', at: [5, 5], area: almostClosed, inside: true },
    { place: 'an outline open on one side', at: [5, 5], area: openOnOneSide, inside: true },
    { place: 'outside of such an outline', at: [-1, 5], area: openOnOneSide, inside: false },
    { place: 'the second of two islands', at: [1, 1], area: islands, inside: true },
    { place: 'between islands', at: [10, 10], area: islands, inside: false },
    { place: 'an area without outline', at: [1, 1], area: polygon([]), inside: false },
  ])('a point in $place: $inside', ({ at, area, inside }) => {
    expect(Geography.inside(buildPoint(at[0]!, at[1]!), area)).toBe(inside);
  });

  test('a box that is given with an area bounds it', () => {
    const boxed = { ...zone, bbox: [0, 0, 1, 1] };
    expect(Geography.inside(buildPoint(2, 2), boxed)).toBe(false);
  });
});

test('the distance to an area is that to its nearest edge', () => {
  const zone = polygon(square(10.7, 59.9, 0.1), square(10.74, 59.94, 0.02));
  expect(Geography.distanceToPolygon(buildPoint(10.71, 59.91), zone)).toBe(0);
  // In the hole, a hundredth of a degree from each of its sides, of which the meridians are nearer.
  const inHole = Geography.distanceToPolygon(buildPoint(10.75, 59.95), zone);
  expect(inHole).toBeCloseTo(0.01 * METRES_PER_DEGREE * Math.cos((59.95 * Math.PI) / 180), 1);

  const manyAreas = { type: 'MultiPolygon', coordinates: [zone.coordinates] };
  expect(() =>
    Geography.distanceToPolygon(buildPoint(0, 0), manyAreas as unknown as Polygon),
  ).toThrow('single polygon');
});

describe('a line', () => {
  const street = buildLineString([
    [10.7, 59.9],
    [10.8, 59.9],
    [10.8, 59.95],
  ]);

  test('is nearest at one of its places', () => {
    const beside = Geography.nearestPointOnLine(street, buildPoint(10.75, 59.91));
    // Measured to the great circle, which runs a little north of the parallel.
    expect(beside.distance).toBeCloseTo(1110.898, 2);
    expect(beside.index).toBe(0);

    const beyond = Geography.nearestPointOnLine(street, buildPoint(10.8, 60));
    expect(beyond.index).toBe(2);
    expect(beyond.closestPoint.coordinates).toEqual([10.8, 59.95]);
  });

  const loop = buildLineString([
    [0, 0],
    [0, 1],
    [1, 1],
    [0, 0],
  ]);

  test.each<[string, LineString, Position | null, Position | null, Position[]]>([
    ['without cuts stays whole', loop, null, null, loop.coordinates],
    ['is cut between its vertices', loop, [0, 0.5], null, [[0, 0.5], ...loop.coordinates.slice(1)]],
    ['keeps its direction', loop, [0, 1], [0, 0.25], [[0, 0.25], [0, 1]]], // prettier-ignore
    ['without positions comes back', buildLineString([]), [0, 0], [1, 1], []],
  ])('%s', (_, line, start, end, positions) => {
    const slice = Geography.lineSlice(
      line,
      start && buildPoint(...start),
      end && buildPoint(...end),
    );
    expect(slice.coordinates).toHaveLength(positions.length);
    slice.coordinates.forEach((position, at) => {
      expect(position[0]).toBeCloseTo(positions[at]![0], 9);
      expect(position[1]).toBeCloseTo(positions[at]![1], 9);
    });
  });

  test('is measured in whole metres', () => {
    expect(Geography.polylineLength(loop)).toBe(111195 + 111178 + 157250);
  });
});

test('areas are united where they overlap', () => {
  const outlines = (polygons: Polygon[]) => WholeGeography.union(polygons).map(Geography.area);
  const [one, overlapping, apart] = [square(0, 0, 2), square(1, 0, 2), square(5, 5, 1)];

  expect(WholeGeography.union([])).toEqual([]);
  expect(WholeGeography.union([polygon(square(0.12345678, 0, 1))])[0]?.type).toBe('Polygon');
  expect(outlines([polygon(one), polygon(overlapping), polygon(apart)])).toEqual([
    expect.closeTo(1.5 * Geography.area(polygon(one)), -1),
    expect.closeTo(Geography.area(polygon(apart)), -1),
  ]);
});

test('areas unite also where their borders nearly touch', () => {
  const one = polygon([[10.02152, 60.003013], [10.021748, 60.008107], [10.000923, 60.028188], [10.02152, 60.003013]]); // prettier-ignore
  const beside = polygon([[10.021519, 60.003014], [10.027757, 60.011667], [10.021862, 60.010654], [10.021634, 60.00556], [10.021519, 60.003014]]); // prettier-ignore
  const [united] = WholeGeography.union([one, beside]);
  expect(Geography.area(united!) / (Geography.area(one) + Geography.area(beside))).toBeCloseTo(1);

  const west = polygon([[10, 60], [10.0135, 60], [10.0114, 60.005], [10.0138, 60.01], [10, 60.01], [10, 60]]); // prettier-ignore
  const east = polygon([[10.02, 60], [10.02, 60.01], [10.013799, 60.010001], [10.0114, 60.005001], [10.013499, 60.000001], [10.02, 60]]); // prettier-ignore
  expect(WholeGeography.union([west, east])[0]?.coordinates).toHaveLength(1);

  const road = polygon([[10.02334, 60.012776], [10.028471, 60.022781], [10.017709, 60.019466], [10.02334, 60.012776]]); // prettier-ignore
  const along = polygon([[10.023339, 60.012775], [10.025049, 60.016111], [10.026761, 60.019446], [10.028471, 60.022781], [10.034102, 60.016091], [10.023339, 60.012775]]); // prettier-ignore
  expect(WholeGeography.union([road, along])[0]?.coordinates).toHaveLength(1);
});

test('a union keeps even a hole of a tenth of a square metre', () => {
  const hole: Position[] = [[10.5, 59.5], [10.500002, 59.5], [10.500001, 59.500002], [10.5, 59.5]]; // prettier-ignore
  expect(WholeGeography.union([polygon(square(10, 59, 1), hole)])[0]?.coordinates).toHaveLength(2);
});

test('a boundary is drawn around stops, but not along a line of them', () => {
  const stops = square(10, 59, 1).map(([lon, lat]) => ({ lat, lon }));
  const boundary = WholeGeography.buildBoundaryFromCoordinates([
    ...stops,
    { lat: 59.5, lon: 10.5 },
  ]);
  expect(Geography.area(boundary)).toBeCloseTo(Geography.area(polygon(square(10, 59, 1))), 0);

  const twoStops = stops.slice(0, 2);
  const draw = () => WholeGeography.buildBoundaryFromCoordinates(twoStops);
  expect(draw).toThrow(BadRequestError);
  expect(draw).toThrow('Failed to calculate boundary from the provided list of stops');
});

test('the centre of several areas reaches to their farthest corner', () => {
  const { centroid, radius } = Geography.centroidOfPolygons([
    polygon(square(0, 0, 1)),
    polygon(square(2, 0, 1)),
  ]);
  expect(centroid.coordinates).toEqual([1.5, 0.5]);
  expect(radius).toBe(Geography.distance(centroid, buildPoint(0, 0)));
});

test('a buffer reaches as far as asked for, in kilometres by default', () => {
  const around = WholeGeography.buffer(vancouver, 2);
  expect(Geography.area(around!)).toBeCloseTo(Geography.area(WholeGeography.buffer(vancouver, 2000, 'meters')!)); // prettier-ignore
  expect(Geography.inside(Geography.destination(vancouver, 1950, 77), around!)).toBe(true);
  expect(Geography.inside(Geography.destination(vancouver, 2001, 77), around!)).toBe(false);
});

test('only large shapes are simplified', () => {
  const lineOfLength = (characters: number) => {
    const line = buildLineString([[0, 0]]);
    for (let step = 1; JSON.stringify(line).length < characters - 20; step += 1) {
      line.coordinates.push([step / 10, 0.00001 * (step % 2)]);
    }
    const missing = characters - JSON.stringify(line).length;
    line.coordinates.push([100, Number(`0.${'1'.repeat(missing - 9)}`)]);
    expect(JSON.stringify(line)).toHaveLength(characters);
    return line;
  };
  const small = lineOfLength(1023);
  expect(Geography.simplify(small)).toBe(small);
  expect(Geography.simplify(lineOfLength(1024)).coordinates.length).toBeLessThan(5);
});

test('coordinates are shortened to six places unless told otherwise', () => {
  const point = buildPoint(10.123456789, -59.987654321);
  expect(Geography.truncate(point).coordinates).toEqual([10.123457, -59.987654]);
  expect(Geography.truncate(point, { decimalPlaces: 2 }).coordinates).toEqual([10.12, -59.99]);
  expect(point.coordinates[0]).toBe(10.123456789);
});

test.each<[unknown[], boolean]>([
  [[180, 90], true],
  [[-180, -90, 5000], true],
  [[180.0001, 0], false],
  [[0, -90.0001], false],
  [[NaN, 0], false],
  [[null, 0], false],
])('the position %p is valid: %p', (position, valid) => {
  expect(Geography.areCoordinatesValid(position as Position)).toBe(valid);
});

test('an outline is complete once it returns to its start', () => {
  const [a, b]: Position[] = [[0, 0], [1, 1]]; // prettier-ignore
  const complete = [
    [a!, b!, a!],
    [a!, a!],
    [a!, b!, b!],
  ].map((ring) => Geography.isPolygonComplete(polygon(ring)));
  expect(complete).toEqual([true, false, false]);
  expect(Geography.isPolygonComplete()).toBe(false);
});

test('a random point lies inside, and an area without extent is refused', () => {
  const triangle = polygon([[0, 0], [10, 0], [0, 10], [0, 0]]); // prettier-ignore
  expect(Geography.inside(Geography.generateRandPointInside(triangle), triangle)).toBe(true);
  const diagonal = polygon([[0, 0], [1, 3], [0, 0]]); // prettier-ignore
  expect(() => Geography.generateRandPointInside(diagonal)).toThrow('no area');
});
