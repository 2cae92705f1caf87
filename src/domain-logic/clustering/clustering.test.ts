import { buildPoint } from '@/domain/geography/buildPoint';
import type { Point } from '@/domain/records/Geometry';
import { ClusterCenterInitializer } from './ClusterCenterInitializer';
import { WeightedDistributionSampler } from './WeightedDistributionSampler';
import { WeightedKmeans, type WeightedPoint } from './WeightedKmeans';

const weigh = (longitude: number, latitude: number, value = 1): WeightedPoint => ({
  point: buildPoint(longitude, latitude),
  value,
});
const places = (points: WeightedPoint[]) => points.map(({ point }) => point);

test('two towns make two clusters around their weights', () => {
  const west = [weigh(0, 0, 3), weigh(0.01, 0), weigh(0.01, 0), weigh(0.02, 0.01, 0)];
  const east = [weigh(1, 0), weigh(1.01, 0)];
  for (const seed of ['a', 'b', 'c', undefined]) {
    const clusters = WeightedKmeans.cluster([...west, ...east], 2, null, seed);
    clusters.sort((one, other) => one.centroid.coordinates[0] - other.centroid.coordinates[0]);
    expect(clusters).toEqual([
      { centroid: buildPoint(expect.closeTo(0.004) as never, 0), points: places(west) },
      { centroid: buildPoint(expect.closeTo(1.005) as never, 0), points: places(east) },
    ]);
  }
});

test('a seed gives the same clusters in the same order', () => {
  const points = Array.from({ length: 60 }, (_, i) => weigh(Math.sin(i), Math.cos(i * 3), i));
  const cluster = () => WeightedKmeans.cluster(points, 5, undefined, 'seed');
  const clusters = cluster();
  expect(cluster()).toEqual(clusters);
  expect(clusters).toHaveLength(5);
  expect(new Set(clusters.flatMap((one) => one.points)).size).toBe(60);
});

test.each<[string, WeightedPoint[], number, number | undefined, number[]]>([
  ['no clusters wanted', [weigh(0, 0)], 0, undefined, []],
  ['no points', [], 3, undefined, []],
  ['places within 20 metres', [0, 1, 2, 3, 4].map((i) => weigh(i * 0.00004, 0)), 3, undefined, [5]],
  ['no pass', [weigh(0, 0), weigh(1, 0)], 2, 0, [0, 0]],
  ['nothing that weighs', [weigh(0, 0, 0), weigh(1, 0, 0)], 2, undefined, [1, 1]],
])('with %s', (_, points, k, cap, sizes) => {
  const clusters = WeightedKmeans.cluster(points, k, cap);
  expect(clusters.map((cluster) => cluster.points.length)).toEqual(sizes);
  for (const { centroid } of clusters) expect(centroid.coordinates).not.toContain(NaN);
});

test('a centre without members stays where it was', () => {
  const [here, there] = [buildPoint(0, 0), buildPoint(5, 0)];
  const centers = jest.spyOn(ClusterCenterInitializer, 'getInitialCenters');
  // Of two centres at one place the first takes every member.
  centers.mockReturnValueOnce([here, here, there]);
  expect(WeightedKmeans.cluster([weigh(0, 0), weigh(5, 0)], 3)).toEqual([
    { centroid: here, points: [here] },
    { centroid: here, points: [] },
    { centroid: there, points: [there] },
  ]);
});

test('a place that is no place is told', () => {
  const nowhere = weigh(NaN, 0);
  expect(WeightedKmeans.getClosestCentroidIndex(nowhere.point, [buildPoint(0, 0)])).toBe(-1);
  expect(() => WeightedKmeans.cluster([weigh(0, 0), nowhere], 1, 5, 'a')).toThrow(
    expect.objectContaining({
      name: 'UnexpectedError',
      message: 'Internal Server Error: Unable to find closest centroid',
      metadata: { point: expect.anything(), centroids: [expect.anything()] },
    }),
  );
});

test('the first centre is a given place, and near-duplicates are no candidates', () => {
  const points: Point[] = [buildPoint(0, 0), buildPoint(0.0001, 0), buildPoint(1, 1)];
  const centers = ClusterCenterInitializer.getInitialCenters(points, 3, 'x');
  expect(new Set(centers)).toEqual(new Set([points[0], points[2]]));
});

test('of two places 22 metres apart, north or south, the first alone is a candidate', () => {
  const column = Array.from({ length: 40 }, (_, i) => buildPoint(0, i * 0.0007));
  const [north, south] = [0.0002, -0.0002].map((step) =>
    column.map(({ coordinates: [, latitude] }) => buildPoint(0, latitude + step)),
  );
  const centers = ClusterCenterInitializer.getInitialCenters([...column, ...north!], 80, 'x');
  expect(new Set(centers)).toEqual(new Set(column));
  const others = ClusterCenterInitializer.getInitialCenters([...column, ...south!], 80, 'x');
  expect(new Set(others)).toEqual(new Set(column));
});

test('16,000 places take no minutes', () => {
  const town = Array.from({ length: 16_000 }, (_, i) => weigh((i % 126) / 500, i / 63_000));
  const begin = performance.now();
  expect(WeightedKmeans.cluster(town, 3, 1, 'seed')).toHaveLength(3);
  expect(performance.now() - begin).toBeLessThan(5000);
});

test('items are drawn as often as they weigh', () => {
  const items = [{ id: 'none', weight: 0 }, { id: 'usual' }, { id: 'triple', weight: 3 }];
  const sampler = new WeightedDistributionSampler(items, 'seed');
  const drawn = Array.from({ length: 4000 }, () => sampler.sample());
  const count = (id: string) => drawn.filter((item) => item.id === id).length;
  expect(count('none')).toBe(0);
  expect(Math.abs(count('usual') - 1000)).toBeLessThan(120);
  expect(drawn[0]).not.toHaveProperty('weight');
});

test.each([
  [[{ weight: 1 }, { weight: -1 }], 'Negative weights are not allowed'],
  [[{ weight: NaN }], 'Weight must be a number'],
  [[{ weight: 0 }], 'Sum of weights must be greater than zero'],
  [[], 'Sum of weights must be greater than zero'],
])('%j can not be drawn from', (items, message) => {
  expect(() => new WeightedDistributionSampler(items)).toThrow(message);
});
