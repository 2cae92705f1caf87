import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from './Count';
import type { Fare, FareRedemption } from './Fare';
import type { LineString, Point } from './Geometry';
import type { TimeWindow } from './TimeWindow';

/** What estimates and requests share, and the map draws. */
export type TripFields = {
  requestedPickupAddress: string;
  requestedPickupLocation: Point;
  requestedDropoffAddress: string;
  requestedDropoffLocation: Point;
  scheduledPickupAddress: string | null;
  scheduledPickupLocation: Point | null;
  scheduledPickupStopId: string | null;
  scheduledDropoffAddress: string | null;
  scheduledDropoffLocation: Point | null;
  scheduledDropoffStopId: string | null;
  /** When set, the pickup can be anywhere in this circle. */
  scheduledPickupRadius: number | null;
  pickupWalkingDuration: number | null;
  dropoffWalkingDuration: number | null;
  pickupWalkingPolyline: LineString | null;
  dropoffWalkingPolyline: LineString | null;
  estimatedPickupTime: TimeWindow;
  estimatedDropoffTime: TimeWindow;
  riders: Count<RiderType>[];
  accessibilityFeatures: Count<AccessibilityFeature>[];
  fare: Fare;
  fareRedemptions: FareRedemption[];
  intentType: RequestIntentType;
};
