import type { MapHandle } from '@/device/map/MapView.types';

/** Holds the mounted map. Empty before and after. */
export type MapRef = { current: MapHandle | null };
