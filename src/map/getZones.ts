import { union } from '@turf/union';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { buildPolygon } from '@/domain/geography/buildPolygon';
import type { MultiPolygon, Polygon } from '@/domain/records/Geometry';
import type { ZoneOutline } from './ZoneOutline';

/** Where the organisation wants it, zones that touch are drawn as one. */
export function getZones(zones: readonly ZoneOutline[]): readonly ZoneOutline[] {
  if (zones.length === 0 || !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.MergeZonesOnRider)) {
    return zones;
  }

  try {
    const merged = unite(zones.map(({ area }) => area));
    const parts =
      merged.type === GeometryType.MultiPolygon ? merged.coordinates : [merged.coordinates];
    return parts.map((rings, at) => ({ id: `mergedZones${at}`, area: buildPolygon(rings) }));
  } catch {
    return zones;
  }
}

const unite = (areas: (Polygon | MultiPolygon)[]): Polygon | MultiPolygon =>
  areas.reduce((merged, area) => {
    const features = [merged, area].map((geometry) => ({
      type: 'Feature' as const,
      properties: {},
      geometry,
    }));
    const united = union({ type: 'FeatureCollection', features });
    return (united?.geometry as Polygon | MultiPolygon | undefined) ?? merged;
  });
