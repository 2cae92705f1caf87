import type { LineString, Point } from '@/domain/records/Geometry';

/** What the map draws of an estimate, a booking input, a request or a journey. */
export interface MappableTrip {
  requestedPickupLocation: Point;
  scheduledPickupLocation: Point | null;
  requestedDropoffLocation: Point;
  scheduledDropoffLocation: Point | null;
  /** Metres. Set: the pickup is an area around the requested place. */
  scheduledPickupRadius?: number | null;
  /** Seconds. */
  pickupWalkingDuration?: number | null;
  dropoffWalkingDuration?: number | null;
  pickupWalkingPolyline?: LineString | null;
  dropoffWalkingPolyline?: LineString | null;
}
