import type { FitOptions, MapCoordinate } from '@/device/map/MapView.types';

export type FitMapToCoordinates = (coordinates: MapCoordinate[], options: FitOptions) => void;
