import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from './Count';
import type { Point } from './Geometry';

/** What books a ride. Service, time and fare are those of the estimate. */
export type RequestBody = {
  riderId: string;
  estimateId: string;
  requestedPickupAddress: string;
  requestedPickupLocation: Point;
  requestedDropoffAddress: string;
  requestedDropoffLocation: Point;
  riders: Count<RiderType>[];
  accessibilityFeatures: Count<AccessibilityFeature>[];
  paymentMethodTypeId?: string | null;
  notes?: string | null;
  pickupNotes?: string | null;
  dropoffNotes?: string | null;
  lockedToDutyId?: string | null;
  metadata: Record<string, unknown>;
} & ({ paymentMethodId: string | null } | { chargeId: string });
