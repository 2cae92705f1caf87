import { area as measureArea } from '@turf/area';
import { bbox as getBox } from '@turf/bbox';
import { bearing as getInitialBearing } from '@turf/bearing';
import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import { centroid as getCentroid } from '@turf/centroid';
import { circle as drawCircle } from '@turf/circle';
import { destination as getDestination } from '@turf/destination';
import { length as measureLength } from '@turf/length';
import { nearestPointOnLine as findNearestPoint } from '@turf/nearest-point-on-line';
import { simplify as simplifyShape } from '@turf/simplify';
import { truncate as truncateCoordinates } from '@turf/truncate';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';
import type {
  Geometry,
  LineString,
  MultiPoint,
  MultiPolygon,
  Point,
  Polygon,
  Position,
} from '@/domain/records/Geometry';
import { buildLineString } from './buildLineString';
import { buildPoint } from './buildPoint';
import { distance } from './distance';
import { arePointsEqual, geohash } from './pointEquality';

/**
 * Measures are metres unless told otherwise, bearings degrees clockwise from north.
 * What needs a large library is in WholeGeography.
 */
export class Geography {
  static distance = distance;
  static geohash = geohash;
  static arePointsEqual = arePointsEqual;

  static polylineLength(line: LineString): number {
    return Math.round(measureLength(asFeature(line), { units: 'meters' }));
  }

  /**
   * The distance to the nearest edge, which may be that of a hole; 0 inside the area. Not rounded.
   */
  static distanceToPolygon(point: Point, polygon: Polygon): number {
    if (polygon.type !== GeometryType.Polygon) {
      throw new BadArgumentsError('The distance to a single polygon only can be measured', {
        polygon,
      });
    }
    if (Geography.inside(point, polygon)) return 0;

    return Math.min(
      ...polygon.coordinates.map(
        (ring) => Geography.nearestPointOnLine(buildLineString(ring), point).distance,
      ),
    );
  }

  /** In square metres. */
  static area(geometry: Geometry): number {
    return measureArea(geometry);
  }

  /** The index is that of the position that begins the nearest segment. The distance is not rounded. */
  static nearestPointOnLine(line: LineString, point: Point): NearestPoint {
    const { geometry, properties } = findNearestPoint(line, point, { units: 'meters' });
    return {
      closestPoint: geometry as Point,
      index: properties.segmentIndex,
      distance: properties.pointDistance,
    };
  }

  /** From -180 to 180; null between equal points. */
  static bearing(from: Point, to: Point): number | null {
    return isSamePosition(from.coordinates, to.coordinates) ? null : getInitialBearing(from, to);
  }

  static destination(origin: Point, metres: number, bearing: number): Point {
    return getDestination(origin, metres, bearing, { units: 'meters' }).geometry as Point;
  }

  static circle(center: Point, radius: number): Polygon {
    return drawCircle(center, radius / 1000, { units: 'kilometers' }).geometry as Polygon;
  }

  static centroid(geometry: Geometry): Point {
    return getCentroid(geometry).geometry as Point;
  }

  /** The radius, in whole metres, reaches the corners of the box around all the polygons. */
  static centroidOfPolygons(polygons: Polygon[]): { centroid: Point; radius: number } {
    const area: MultiPolygon = {
      type: GeometryType.MultiPolygon,
      coordinates: polygons.map((polygon) => polygon.coordinates),
    };
    const [west, south, east, north] = getBox(area);
    const centroid = Geography.centroid(area);
    const corners = [
      buildPoint(west, south),
      buildPoint(west, north),
      buildPoint(east, south),
      buildPoint(east, north),
    ];
    return { centroid, radius: Math.max(...corners.map((corner) => distance(centroid, corner))) };
  }

  /** The part between the places on the line nearest to the points, in the line's own direction. */
  static lineSlice(line: LineString, start?: Point | null, end?: Point | null): LineString {
    const positions = line.coordinates;
    const [first, last] = [positions[0], positions.at(-1)];
    if (!first || !last) return line;

    const cuts = [
      start ? cutLine(line, start) : { position: first, index: 0, metres: 0 },
      end ? cutLine(line, end) : { position: last, index: positions.length - 1, metres: Infinity },
    ].sort((one, other) => one.metres - other.metres);
    const [from, to] = cuts as [Cut, Cut];

    const vertex = positions[to.index];
    const isAtVertex = vertex && isSamePosition(vertex, to.position);
    const between = positions.slice(from.index + 1, isAtVertex ? to.index : to.index + 1);
    return buildLineString([from.position, ...between, to.position]);
  }

  static generateRandPointInside(polygon: Polygon): Point {
    const [west, south, east, north] = getBox(polygon);
    for (let draw = 0; draw < MOST_DRAWS; draw += 1) {
      const point = buildPoint(
        west + Math.random() * (east - west),
        south + Math.random() * (north - south),
      );
      if (Geography.inside(point, polygon)) return point;
    }
    throw new BadArgumentsError('The polygon has no area to draw a point from', { polygon });
  }

  static multiPointToPointArray(points: MultiPoint): Point[] {
    return points.coordinates.map(([longitude, latitude]) => buildPoint(longitude, latitude));
  }

  static pointArrayToMultiPoint(points: Point[]): MultiPoint {
    return {
      type: GeometryType.MultiPoint,
      coordinates: points.map((point) => point.coordinates),
    };
  }

  /** Edges count as inside, those of holes too. */
  static inside(point: Point, polygon: Polygon | MultiPolygon): boolean {
    return booleanPointInPolygon(point, closeRings(polygon));
  }

  static areCoordinatesValid([longitude, latitude]: Position): boolean {
    return (
      Number.isFinite(longitude) &&
      Number.isFinite(latitude) &&
      Math.abs(longitude) <= 180 &&
      Math.abs(latitude) <= 90
    );
  }

  static isPointValid(point: Point): boolean {
    return Geography.areCoordinatesValid(point.coordinates);
  }

  static isMultiPointValid(points: MultiPoint): boolean {
    return points.coordinates.every(Geography.areCoordinatesValid);
  }

  static isLineStringValid(line: LineString): boolean {
    return line.coordinates.every(Geography.areCoordinatesValid);
  }

  static isPolygonValid(polygon: Polygon): boolean {
    return polygon.coordinates.flat().every(Geography.areCoordinatesValid);
  }

  /** Whether an outline that is being drawn is closed. */
  static isPolygonComplete(polygon?: Polygon | null): boolean {
    const outline = polygon?.coordinates[0] ?? [];
    const [first, last] = [outline[0], outline.at(-1)];
    return outline.length >= 3 && !!first && !!last && isSamePosition(first, last);
  }

  /** Small shapes stay as they are. */
  static simplify<G extends Geometry>(geometry: G): G {
    if (JSON.stringify(geometry).length < SMALLEST_TO_SIMPLIFY) return geometry;
    return simplifyShape(closeRings(geometry), { tolerance: 0.0001, highQuality: true });
  }

  static truncate<G extends Geometry>(geometry: G, options: { decimalPlaces?: number } = {}): G {
    return truncateCoordinates(geometry, { precision: options.decimalPlaces });
  }
}

type NearestPoint = { closestPoint: Point; index: number; distance: number };
/** A place on a line: the segment it lies on and the metres from the line's start. */
type Cut = { position: Position; index: number; metres: number };

/** In characters of JSON. */
const SMALLEST_TO_SIMPLIFY = 1024;
const MOST_DRAWS = 100_000;

const asFeature = <G extends Geometry>(geometry: G) => ({
  type: 'Feature' as const,
  geometry,
  properties: {},
});

const isSamePosition = (one: Position, other: Position): boolean =>
  one.length === other.length && one.every((value, at) => value === other[at]);

const cutLine = (line: LineString, point: Point): Cut => {
  const { geometry, properties } = findNearestPoint(line, point, { units: 'meters' });
  return {
    position: geometry.coordinates as Position,
    index: properties.segmentIndex,
    metres: properties.totalDistance,
  };
};

/** Rings may end a few metres from their start; the geometry library wants them closed to the last digit. */
const closeRings = <G extends Geometry>(geometry: G): G => {
  if (geometry.type === GeometryType.Polygon) {
    return { ...geometry, coordinates: geometry.coordinates.filter(isNotEmpty).map(closeRing) };
  }
  if (geometry.type === GeometryType.MultiPolygon) {
    const coordinates = geometry.coordinates.map((rings) =>
      rings.filter(isNotEmpty).map(closeRing),
    );
    return { ...geometry, coordinates };
  }
  return geometry;
};

const isNotEmpty = (ring: Position[]) => ring.length > 0;

const closeRing = (ring: Position[]): Position[] => {
  const [first, last] = [ring[0], ring.at(-1)];
  return first && last && !isSamePosition(first, last) ? [...ring, first] : ring;
};
