/** GeoJSON puts the longitude first. */
export type Position = [longitude: number, latitude: number];
export type Point = { type: 'Point'; coordinates: Position };
export type LineString = { type: 'LineString'; coordinates: Position[] };
/** Rings: the outer boundary, then the holes. */
export type Polygon = { type: 'Polygon'; coordinates: Position[][] };
export type MultiPoint = { type: 'MultiPoint'; coordinates: Position[] };
export type MultiLineString = { type: 'MultiLineString'; coordinates: Position[][] };
export type MultiPolygon = { type: 'MultiPolygon'; coordinates: Position[][][] };

export type Geometry = Point | LineString | Polygon | MultiPoint | MultiLineString | MultiPolygon;

export type Feature<G extends Geometry | null = Geometry | null> = {
  type: 'Feature';
  geometry: G;
  properties?: Record<string, unknown> | null;
};
export type FeatureCollection = { type: 'FeatureCollection'; features: Feature[] };
