import { buildPoint } from '@/domain/geography/buildPoint';
import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import type { Seed } from '@/domain-logic/random/Random';
import { ClusterCenterInitializer, SAME_PLACE_TOLERANCE } from './ClusterCenterInitializer';
import { WeightedKmeansUtils } from './WeightedKmeansUtils';

export type WeightedPoint = { point: Point; value: number };
export type PointCluster = { centroid: Point; points: Point[] };

export class WeightedKmeans {
  static readonly maxIterations = 10_000;

  /** At most k clusters: fewer when there are fewer places. */
  static cluster(
    weightedPoints: readonly WeightedPoint[],
    k: number,
    maxIterations?: number | null,
    seed?: Seed | null,
  ): PointCluster[] {
    if (k <= 0) return [];

    const places = weightedPoints.map(({ point }) => point);
    let centroids = ClusterCenterInitializer.getInitialCenters(places, k, seed);
    let members: WeightedPoint[][] = centroids.map(() => []);
    const cap = maxIterations ?? WeightedKmeans.maxIterations;
    for (let pass = 0, hasSettled = false; pass < cap && !hasSettled; pass += 1) {
      const previous = centroids;
      members = assignToClosest(weightedPoints, previous);
      centroids = previous.map((centroid, at) => moveCentroid(centroid, members[at] ?? []));
      hasSettled = centroids.every((centroid, at) => isSamePlace(centroid, previous[at] as Point));
    }
    return centroids.map((centroid, at) => ({
      centroid,
      points: (members[at] ?? []).map(({ point }) => point),
    }));
  }

  static getClosestCentroidIndex(point: Point, centroids: readonly Point[]): number {
    return WeightedKmeansUtils.getClosestCentroidIndex(point, centroids);
  }

  static calculateWeightedCentroid(weightedPoints: readonly WeightedPoint[]): Point {
    const total = sumOf(weightedPoints, ({ value }) => value);
    return buildPoint(
      sumOf(weightedPoints, ({ point, value }) => point.coordinates[0] * value) / total,
      sumOf(weightedPoints, ({ point, value }) => point.coordinates[1] * value) / total,
    );
  }
}

const assignToClosest = (
  weightedPoints: readonly WeightedPoint[],
  centroids: readonly Point[],
): WeightedPoint[][] => {
  const members: WeightedPoint[][] = centroids.map(() => []);
  for (const weightedPoint of weightedPoints) {
    const at = WeightedKmeansUtils.requireClosestCentroidIndex(weightedPoint.point, centroids);
    members[at]?.push(weightedPoint);
  }
  return members;
};

/** Where nothing weighs, there is no middle, and the centre stays. */
const moveCentroid = (centroid: Point, members: readonly WeightedPoint[]): Point =>
  sumOf(members, ({ value }) => value) === 0
    ? centroid
    : WeightedKmeans.calculateWeightedCentroid(members);

const isSamePlace = (one: Point, other: Point): boolean =>
  one === other || arePointsEqual(one, other, SAME_PLACE_TOLERANCE);

const sumOf = <T>(items: readonly T[], measure: (item: T) => number): number =>
  items.reduce((sum, item) => sum + measure(item), 0);
