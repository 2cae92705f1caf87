import { UnexpectedError } from '@/domain/errors/otherErrors';
import type { Point } from '@/domain/records/Geometry';

export class WeightedKmeansUtils {
  /** In square degrees, wherever on Earth. */
  static euclideanDistanceSquared(one: Point, other: Point): number {
    const [longitude, latitude] = one.coordinates;
    const [otherLongitude, otherLatitude] = other.coordinates;
    return (longitude - otherLongitude) ** 2 + (latitude - otherLatitude) ** 2;
  }

  /** The first of equals; -1 when none compares, as with coordinates that are no numbers. */
  static getClosestCentroidIndex(point: Point, centroids: readonly Point[]): number {
    let closest = -1;
    let shortest = Infinity;
    centroids.forEach((centroid, at) => {
      const distance = WeightedKmeansUtils.euclideanDistanceSquared(point, centroid);
      if (distance < shortest) [closest, shortest] = [at, distance];
    });
    return closest;
  }

  static requireClosestCentroidIndex(point: Point, centroids: readonly Point[]): number {
    const closest = WeightedKmeansUtils.getClosestCentroidIndex(point, centroids);
    if (closest >= 0) return closest;
    throw new UnexpectedError('Unable to find closest centroid', { point, centroids });
  }
}
