import { FeatureType } from '@/domain/enumerations/FeatureType';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import type { Feature, FeatureCollection, Geometry } from '@/domain/records/Geometry';

/** Tells by its outer form what a value of unknown origin is. */
export class GeoJsonUtils {
  static isFeatureCollection(value: unknown): value is FeatureCollection {
    return (
      isRecord(value) &&
      value.type === FeatureType.FeatureCollection &&
      Array.isArray(value.features)
    );
  }

  static isFeature(value: unknown): value is Feature {
    return isRecord(value) && value.type === FeatureType.Feature && 'geometry' in value;
  }

  static isValidGeometry(value: unknown): value is Geometry {
    return isRecord(value) && geometryTypes.has(value.type) && Array.isArray(value.coordinates);
  }
}

const geometryTypes = new Set<unknown>(Object.values(GeometryType));

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
