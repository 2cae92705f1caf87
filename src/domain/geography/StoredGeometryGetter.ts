import type { Geometry } from '@/domain/records/Geometry';

/** Reads a geometry as a database column yields it, with members beyond those of GeoJSON. */
export class StoredGeometryGetter {
  static getGeometryValue<G extends Geometry>(stored: G): Pick<G, 'type' | 'coordinates'> {
    return { type: stored.type, coordinates: stored.coordinates };
  }

  static getNullableGeometryValue<G extends Geometry>(
    stored?: G | null,
  ): Pick<G, 'type' | 'coordinates'> | null {
    return stored ? StoredGeometryGetter.getGeometryValue(stored) : null;
  }
}
