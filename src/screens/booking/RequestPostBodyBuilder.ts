import { parseAccessibilityFeatureMapToArray } from '@/app/booking/accessibilityFeatureCounts';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { whoRides } from '@/app/booking/whoRides';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Estimate } from '@/domain/records/Estimate';
import type { RequestWish } from '@/domain/records/RequestBody';

export class RequestPostBodyBuilder {
  /**
   * The addresses are the rider's own words; what the price depends on is taken from the estimate.
   * Fields without a value stay away from the body, those with null are sent. Not so the lists: the
   * estimate may leave out an empty one, yet a booking without it is refused after the rider has paid.
   */
  static build(
    input: EstimateInput,
    estimate: Estimate,
    metadata: Record<string, unknown> | null,
  ): RequestWish {
    return {
      riderId: AuthenticatorHelper.getUser().id,
      estimateId: estimate.id,
      requestedPickupAddress: input.requestedPickupAddress,
      requestedPickupLocation: estimate.requestedPickupLocation,
      requestedDropoffAddress: input.requestedDropoffAddress,
      requestedDropoffLocation: estimate.requestedDropoffLocation,
      riders: whoRides(estimate.riders, input.riders),
      accessibilityFeatures:
        estimate.accessibilityFeatures ??
        parseAccessibilityFeatureMapToArray(input.accessibilityFeatures),
      paymentMethodTypeId: input.paymentMethodTypeId,
      notes: input.notes,
      metadata: metadata ?? {},
      lockedToDutyId: estimate.lockedToDutyId,
      pickupNotes: input.pickupNotes,
      dropoffNotes: input.dropoffNotes,
    };
  }
}
