/**
 * GeoJSON type names of a feature and of a collection; the capitals belong to the standard.
 */
export const FeatureType = {
  FeatureCollection: 'FeatureCollection',
  Feature: 'Feature',
} as const;
export type FeatureType = (typeof FeatureType)[keyof typeof FeatureType];
