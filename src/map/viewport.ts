import type { MapCoordinate, MapRegion } from '@/device/map/MapView.types';
import { getLatitudeLongitudeDelta } from './regions';

// For maps that are told a zoom level in place of a region.

export const DEFAULT_MAP_ZOOM_LEVEL = 16;
/** Points across the world at zoom 0. */
const WORLD_SIZE = 512;

interface Viewport extends MapCoordinate {
  zoom: number;
}

export const getPadding = (isCardAtSide: boolean, height: number, width: number) => ({
  top: height * 0.1,
  right: width * 0.1,
  bottom: height * (isCardAtSide ? 0.1 : 0.4),
  left: width * (isCardAtSide ? 0.4 : 0.1),
});

/** Shows a single place near by, several with room around them. */
export function getNewViewportValues<V extends Viewport>(
  coordinates: MapCoordinate[],
  viewport: V,
  isCardAtSide: boolean,
  height: number,
  width: number,
): V {
  const [first] = coordinates;
  if (!first) return viewport;
  if (coordinates.length === 1) return { ...viewport, ...first, zoom: DEFAULT_MAP_ZOOM_LEVEL };

  const { top, right, bottom, left } = getPadding(isCardAtSide, height, width);
  const xs = coordinates.map(({ longitude }) => (longitude + 180) / 360);
  const ys = coordinates.map(({ latitude }) => toMercator(latitude));
  const [west, east] = [Math.min(...xs), Math.max(...xs)];
  const [north, south] = [Math.min(...ys), Math.max(...ys)];

  const scale = Math.min(
    (width - left - right) / (east - west),
    (height - top - bottom) / (south - north),
  );
  return {
    ...viewport,
    longitude: ((west + east) / 2 + (right - left) / 2 / scale) * 360 - 180,
    latitude: fromMercator((north + south) / 2 + (bottom - top) / 2 / scale),
    zoom: Math.log2(scale / WORLD_SIZE),
  };
}

export function onInteractionStateChange(
  isDone: boolean,
  setRegion: ((region: MapRegion) => void) | undefined,
  { latitude, longitude }: MapCoordinate,
): void {
  if (isDone) setRegion?.({ latitude, longitude, ...getLatitudeLongitudeDelta() });
}

/** The result runs from 0 in the north to 1 in the south. */
const toMercator = (latitude: number): number =>
  0.5 - Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI);

const fromMercator = (y: number): number =>
  (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90;
