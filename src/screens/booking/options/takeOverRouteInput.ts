import { parseAccessibilityFeatureArrayToMap } from '@/app/booking/accessibilityFeatureCounts';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInput } from '@/app/booking/EstimateInput';

/** The booking with what the way to the ride options has changed in it. */
export const takeOverRouteInput = (
  input: EstimateInput,
  route: EstimateRouteInput,
): EstimateInput => ({
  ...input,
  riders: route.riders ?? input.riders,
  accessibilityFeatures: route.accessibilityFeatures?.length
    ? parseAccessibilityFeatureArrayToMap(route.accessibilityFeatures)
    : (input.accessibilityFeatures ?? {}),
  paymentMethodId: route.paymentMethodId || input.paymentMethodId,
  paymentMethodTypeId: route.paymentMethodTypeId || input.paymentMethodTypeId,
  numRiders: route.numRiders || input.numRiders,
  notes: route.notes || input.notes,
  ...getTimes(route),
});

/** One time takes the other's place. */
function getTimes({ estimatedDropoffTime, estimatedPickupTime }: EstimateRouteInput) {
  if (estimatedDropoffTime) {
    return { requestedDropoffTs: estimatedDropoffTime, requestedPickupTs: null };
  }
  return estimatedPickupTime
    ? { requestedPickupTs: estimatedPickupTime, requestedDropoffTs: null }
    : {};
}
