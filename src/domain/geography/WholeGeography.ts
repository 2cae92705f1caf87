import { buffer as drawBuffer } from '@turf/buffer';
import { convex as drawHull } from '@turf/convex';
import type { Units } from '@turf/helpers';
import { union as unite } from '@turf/union';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { BadRequestError } from '@/domain/errors/BadRequestError';
import type { Geometry, MultiPolygon, Polygon } from '@/domain/records/Geometry';
import { Geography } from './Geography';
import { buildPoint } from './buildPoint';

/**
 * Geography with the operations whose libraries take 0.4 MB. Riders' phones need none of them, and
 * a build holds whatever it can reach: import Geography itself where it is enough.
 */
export class WholeGeography extends Geography {
  /** In kilometres without a unit. Undefined when a negative radius leaves nothing. */
  static buffer(
    geometry: Geometry,
    radius: number,
    units?: Units,
  ): Polygon | MultiPolygon | undefined {
    return drawBuffer(geometry, radius, { units })?.geometry as Polygon | MultiPolygon | undefined;
  }

  /** One polygon for each connected area, to six decimal places. */
  static union(polygons: Polygon[]): Polygon[] {
    if (polygons.length === 0) return [];

    let united: Polygon | MultiPolygon = { type: GeometryType.Polygon, coordinates: [] };
    for (const polygon of polygons) {
      const areas: (Polygon | MultiPolygon)[] = [united, Geography.truncate(polygon)];
      const result = unite({ type: 'FeatureCollection', features: areas.map(asFeature) });
      if (result) united = Geography.truncate(result.geometry as Polygon | MultiPolygon);
    }
    if (united.type === GeometryType.Polygon) return [united];
    return united.coordinates.map((coordinates) => ({ type: GeometryType.Polygon, coordinates }));
  }

  /** The convex hull of the places. */
  static buildBoundaryFromCoordinates(coordinates: { lat: number; lon: number }[]): Polygon {
    const points = coordinates.map(({ lat, lon }) => buildPoint(lon, lat));
    const hull = drawHull(Geography.pointArrayToMultiPoint(points));
    if (!hull) {
      throw new BadRequestError(
        () => 'Failed to calculate boundary from the provided list of stops',
        { coordinates },
      );
    }
    return hull.geometry as Polygon;
  }
}

const asFeature = (geometry: Polygon | MultiPolygon) => ({
  type: 'Feature' as const,
  geometry,
  properties: {},
});
