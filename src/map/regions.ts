import { Dimensions } from 'react-native';
import type { MapHandle, MapRegion } from '@/device/map/MapView.types';
import type { Position } from '@/domain/records/Geometry';

const DEFAULT_LATITUDE_DELTA = 0.0222;
const LARGEST_DELTA_WITH_STOPS = 0.5;
const { width, height } = Dimensions.get('window');

/** A rectangle of the window's shape. */
export const getLatitudeLongitudeDelta = (latitudeDelta = DEFAULT_LATITUDE_DELTA) => ({
  latitudeDelta,
  longitudeDelta: (latitudeDelta * width) / height,
});

export const areIndividualMarkersVisible = ({ latitudeDelta, longitudeDelta }: MapRegion) =>
  latitudeDelta < LARGEST_DELTA_WITH_STOPS && longitudeDelta < LARGEST_DELTA_WITH_STOPS;

export function getBoundingBox(region: MapRegion, scale = 1) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // The phone's map subtracts east from west when the date line lies between them.
  const span = longitudeDelta < -180 ? longitudeDelta + 360 : longitudeDelta;
  const [halfWidth, halfHeight] = [(span / 2) * scale, (latitudeDelta / 2) * scale];
  return {
    minLng: longitude - halfWidth,
    minLat: latitude - halfHeight,
    maxLng: longitude + halfWidth,
    maxLat: latitude + halfHeight,
  };
}

/** Edges count as visible. */
export function isPointVisible([longitude, latitude]: Position, region: MapRegion): boolean {
  const { minLng, minLat, maxLng, maxLat } = getBoundingBox(region);
  return longitude >= minLng && longitude <= maxLng && latitude >= minLat && latitude <= maxLat;
}

export const isNativeMapRef = (map: MapHandle | null | undefined): map is MapHandle =>
  !!map && 'animateToRegion' in map;
