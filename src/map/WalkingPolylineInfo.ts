import type { MapCoordinate } from '@/device/map/MapView.types';
import type { Point } from '@/domain/records/Geometry';

export interface WalkingPolylineInfo {
  startLocation: Point;
  endLocation: Point;
  /** Seconds; of a journey's leg minutes. The map asks only whether it is 0. */
  walkingDuration: number;
  walkingPolyline: MapCoordinate[];
  /** The pickup is an area, not a point. */
  hasRadius: boolean;
}
