import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import { RandomClass, type Seed } from '@/domain-logic/random/Random';
import { WeightedDistributionSampler } from './WeightedDistributionSampler';
import { WeightedKmeansUtils } from './WeightedKmeansUtils';

/** In metres: places no further apart count as one. */
export const SAME_PLACE_TOLERANCE = 30;

const METRES_PER_DEGREE = 111_000;
/** In degrees of latitude. What counts as one place lies in one row or in two that touch. */
const ROW_HEIGHT = (SAME_PLACE_TOLERANCE + 1) / METRES_PER_DEGREE;

export class ClusterCenterInitializer {
  /** Each centre after the first is likelier the further it lies from those before it. */
  static getInitialCenters(points: readonly Point[], k: number, seed?: Seed | null): Point[] {
    if (points.length === 0 || k <= 0) return [];

    const candidates = dropNearDuplicates(points);
    const items = candidates.map((point) => ({ weight: Infinity, point }));
    const centers = [new RandomClass(seed ?? undefined).chooseValue(candidates)];
    while (centers.length < Math.min(k, candidates.length)) {
      // Only the latest can be closer than those before it.
      const latest = centers.slice(-1);
      for (const item of items) {
        item.weight = Math.min(item.weight, getDistanceToClosest(item.point, latest));
      }
      const sorted = [...items].sort((one, other) => one.weight - other.weight);
      centers.push(new WeightedDistributionSampler(sorted, seed).sample().point);
    }
    return centers;
  }
}

const dropNearDuplicates = (points: readonly Point[]): Point[] => {
  const rows = new Map<number, Point[]>();
  return points.filter((point) => {
    const row = Math.floor(point.coordinates[1] / ROW_HEIGHT);
    const isKnown = [row - 1, row, row + 1].some((each) =>
      rows.get(each)?.some((other) => arePointsEqual(other, point, SAME_PLACE_TOLERANCE)),
    );
    if (isKnown) return false;

    const neighbours = rows.get(row);
    if (neighbours) neighbours.push(point);
    else rows.set(row, [point]);
    return true;
  });
};

const getDistanceToClosest = (point: Point, centers: readonly Point[]): number => {
  const closest = WeightedKmeansUtils.requireClosestCentroidIndex(point, centers);
  return WeightedKmeansUtils.euclideanDistanceSquared(point, centers[closest] as Point);
};
