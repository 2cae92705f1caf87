import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Count } from '@/domain/records/Count';
import type { EstimateInput } from './EstimateInput';

/** What the in-home paths of a booking carry. */
export interface BookingRouteState {
  estimateInput?: EstimateRouteInput;
  /** The service to choose at once. */
  serviceId?: string;
  /** The rider chooses a time before any place. */
  scheduleFirst?: boolean;
}

export type EstimateRouteInput = Omit<EstimateInput, 'accessibilityFeatures'> & {
  accessibilityFeatures?: Count<AccessibilityFeature>[];
  /** A time chosen before the ride options open: to leave or to arrive, in Unix seconds. */
  estimatedPickupTime?: number | null;
  estimatedDropoffTime?: number | null;
};
