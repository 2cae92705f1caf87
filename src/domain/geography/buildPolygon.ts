import { GeometryType } from '@/domain/enumerations/GeometryType';
import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';
import type { Polygon, Position } from '@/domain/records/Geometry';
import { buildPoint } from './buildPoint';
import { arePointsEqual } from './pointEquality';

/** Refuses open rings. The ends of a ring may differ within one geohash cell, and are kept as they are. */
export const buildPolygon = (coordinates: Position[][]): Polygon => {
  for (const ring of coordinates) {
    const [start, end] = [ring[0], ring.at(-1)];
    if (!start || !end) continue;

    const first = buildPoint(start[0], start[1]);
    const last = buildPoint(end[0], end[1]);
    if (!arePointsEqual(first, last)) {
      throw new BadArgumentsError(
        `Every face in a GeoJSON polygon must have the first point equal to the last point (first: ${JSON.stringify(first)}, last: ${JSON.stringify(last)})`,
        { coordinates },
      );
    }
  }
  return { type: GeometryType.Polygon, coordinates };
};
