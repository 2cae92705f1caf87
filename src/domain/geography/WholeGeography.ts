import { buffer as drawBuffer } from '@turf/buffer';
import { convex as drawHull } from '@turf/convex';
import type { Units } from '@turf/helpers';
import { union as unite } from '@turf/union';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { BadRequestError } from '@/domain/errors/BadRequestError';
import type { Geometry, MultiPolygon, Polygon, Position } from '@/domain/records/Geometry';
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
      const result = uniteTwo(united, Geography.truncate(polygon));
      if (result) united = Geography.truncate(result.geometry as Polygon | MultiPolygon);
    }
    if (united.type === GeometryType.Polygon) return [dropSlits(united.coordinates)];
    return united.coordinates.map(dropSlits).filter(({ coordinates }) => coordinates.length > 0);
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

/**
 * On some borders that nearly touch, the library fails, but hardly ever once an area has moved by
 * centimetres.
 */
const uniteTwo = (one: Polygon | MultiPolygon, other: Polygon) => {
  let failure: unknown;
  for (const shift of SHIFTS) {
    try {
      const areas = [one, shift ? move(other, shift) : other];
      return unite({ type: 'FeatureCollection', features: areas.map(asFeature) });
    } catch (error) {
      failure ??= error;
    }
  }
  throw failure;
};

/** In degrees: so little that corners end where they were, as six decimal places are kept. */
const SHIFTS = [0, 3e-7, -3e-7];

const move = (polygon: Polygon, shift: number): Polygon => ({
  ...polygon,
  coordinates: polygon.coordinates.map((ring) =>
    ring.map(([longitude, latitude]) => [longitude + shift, latitude + shift]),
  ),
});

/** Where borders nearly touch, rings without width remain, on which `simplify` would fail. */
const dropSlits = (rings: Position[][]): Polygon => ({
  type: GeometryType.Polygon,
  coordinates: rings.filter((ring) => getPlaneArea(ring) > LEAST_AREA),
});

/** In square degrees. On the globe, even corners in one line enclose something. */
const getPlaneArea = (ring: Position[]): number => {
  const [[west, south]] = ring as [Position];
  const doubled = ring.reduce((sum, [longitude, latitude], at) => {
    const [nextLongitude, nextLatitude] = ring[at + 1] ?? [west, south];
    return (
      sum +
      (longitude - west) * (nextLatitude - south) -
      (nextLongitude - west) * (latitude - south)
    );
  }, 0);
  return Math.abs(doubled) / 2;
};

/** A fifth of the least that corners of six decimal places enclose. */
const LEAST_AREA = 1e-13;

const asFeature = (geometry: Polygon | MultiPolygon) => ({
  type: 'Feature' as const,
  geometry,
  properties: {},
});
