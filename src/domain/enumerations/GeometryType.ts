/**
 * GeoJSON geometry types in the standard's own spelling, single and multi-part;
 * `GeometryCollection` is not among them.
 */
export const GeometryType = {
  Point: 'Point',
  LineString: 'LineString',
  Polygon: 'Polygon',
  MultiPoint: 'MultiPoint',
  MultiLineString: 'MultiLineString',
  MultiPolygon: 'MultiPolygon',
} as const;
export type GeometryType = (typeof GeometryType)[keyof typeof GeometryType];
