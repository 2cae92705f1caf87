import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import { RandomClass, type Seed } from '@/domain-logic/random/Random';
import { WeightedDistributionSampler } from './WeightedDistributionSampler';
import { WeightedKmeansUtils } from './WeightedKmeansUtils';

/** In metres: places no further apart count as one. */
export const SAME_PLACE_TOLERANCE = 30;

export class ClusterCenterInitializer {
  /** Each centre after the first is likelier the further it lies from those before it. */
  static getInitialCenters(points: readonly Point[], k: number, seed?: Seed | null): Point[] {
    if (points.length === 0 || k <= 0) return [];

    const candidates = dropNearDuplicates(points);
    const centers = [new RandomClass(seed ?? undefined).chooseValue(candidates)];
    while (centers.length < Math.min(k, candidates.length)) {
      const items = candidates
        .map((point) => ({ weight: getDistanceToClosest(point, centers), point }))
        .sort((one, other) => one.weight - other.weight);
      centers.push(new WeightedDistributionSampler(items, seed).sample().point);
    }
    return centers;
  }
}

const dropNearDuplicates = (points: readonly Point[]): Point[] => {
  const kept: Point[] = [];
  for (const point of points) {
    if (!kept.some((other) => arePointsEqual(other, point, SAME_PLACE_TOLERANCE))) kept.push(point);
  }
  return kept;
};

const getDistanceToClosest = (point: Point, centers: readonly Point[]): number => {
  const closest = WeightedKmeansUtils.requireClosestCentroidIndex(point, centers);
  return WeightedKmeansUtils.euclideanDistanceSquared(point, centers[closest] as Point);
};
