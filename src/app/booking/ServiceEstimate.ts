import type { ConditionalEligibility } from '@/domain/records/BookingOptions';
import type { Estimate } from '@/domain/records/Estimate';

/** An estimate as the ride options show it. */
export type ServiceEstimate = Estimate & {
  conditionalEligibility: ConditionalEligibility;
  /** For the time that the rider asked for. */
  isDesiredWindow?: boolean;
  /** No vehicle is free yet: the ride can be booked all the same. */
  isUnmatched?: boolean;
};
