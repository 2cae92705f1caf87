import { distance as greatCircleDistance } from '@turf/distance';
import type { Point } from '@/domain/records/Geometry';

/** Whole metres along the Earth's surface. */
export const distance = (from: Point, to: Point): number =>
  Math.round(greatCircleDistance(from, to, { units: 'meters' }));
