/** GeoJSON puts the longitude first. */
export type Position = [longitude: number, latitude: number];
export type Point = { type: 'Point'; coordinates: Position };
export type LineString = { type: 'LineString'; coordinates: Position[] };
/** Rings: the outer boundary, then the holes. */
export type Polygon = { type: 'Polygon'; coordinates: Position[][] };
export type MultiPolygon = { type: 'MultiPolygon'; coordinates: Position[][][] };
