import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from './Count';
import type { Point } from './Geometry';

/** What books a ride. */
export type RequestBody = RequestWish & ({ paymentMethodId: string | null } | { chargeId: string });

/** A booking without its payment. Service, time and fare are those of the estimate. */
export type RequestWish = {
  riderId: string;
  estimateId: string;
  requestedPickupAddress?: string | null;
  requestedPickupLocation: Point;
  requestedDropoffAddress?: string | null;
  requestedDropoffLocation: Point;
  riders: Count<RiderType>[];
  accessibilityFeatures: Count<AccessibilityFeature>[];
  paymentMethodTypeId?: string | null;
  notes?: string | null;
  pickupNotes?: string | null;
  dropoffNotes?: string | null;
  lockedToDutyId?: string | null;
  metadata: Record<string, unknown>;
};
