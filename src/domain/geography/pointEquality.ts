import { encode } from 'ngeohash';
import type { Point } from '@/domain/records/Geometry';
import { distance } from './distance';

// A module of its own: polygons are built with it while the package loads.

const GEOHASH_LENGTH = 9;

/** The cell of about 5 by 5 metres in which the point lies. */
export const geohash = ({ coordinates: [longitude, latitude] }: Point): string =>
  encode(latitude, longitude, GEOHASH_LENGTH);

/** Without a tolerance (in metres) two points are equal when they share a geohash cell. */
export const arePointsEqual = (first: Point, second: Point, tolerance?: number): boolean =>
  tolerance ? distance(first, second) <= tolerance : geohash(first) === geohash(second);
