import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Point } from '@/domain/records/Geometry';

/** A booking on its way from the chosen places to the request. Moments are Unix seconds. */
export interface EstimateInput {
  requestedPickupLocation?: Point | null;
  requestedPickupAddress?: string | null;
  requestedPickupLocationName?: string;
  /** For a place whose point isn't known yet. */
  pickupPlaceId?: string;
  requestedDropoffLocation?: Point | null;
  requestedDropoffAddress?: string | null;
  requestedDropoffLocationName?: string;
  dropoffPlaceId?: string;
  /**
   * When to leave, or in the next member when to arrive. At most one is set; without both the rider
   * leaves now.
   */
  requestedPickupTs?: number | null;
  requestedDropoffTs?: number | null;
  /** Absent: one rider. */
  riders?: Count<RiderType>[];
  numRiders?: number;
  accessibilityFeatures?: AccessibilityFeatureMap;
  /** Null: the rider pays without a method of their own. Absent: how they pay isn't known yet. */
  paymentMethodId?: string | null;
  /** For a way to pay that needs no method of the rider's own. */
  paymentMethodTypeId?: string | null;
  /** Notes for the driver: one on the whole ride, and one on each of its ends. */
  notes?: string | null;
  pickupNotes?: string | null;
  dropoffNotes?: string | null;
  /** Always null: estimates have them, and the map draws both alike. */
  scheduledPickupLocation?: null;
  scheduledDropoffLocation?: null;
  pickupWalkingDuration?: null;
  dropoffWalkingDuration?: null;
  pickupWalkingPolyline?: null;
  dropoffWalkingPolyline?: null;
}

/** How many of each need. Outside of a booking's input they are lists of counts. */
export type AccessibilityFeatureMap = Partial<Record<AccessibilityFeature, number>>;
