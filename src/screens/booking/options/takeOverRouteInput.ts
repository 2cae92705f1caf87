import { parseAccessibilityFeatureArrayToMap } from '@/app/booking/accessibilityFeatureCounts';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';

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
  ...getPayment(input, route),
  numRiders: route.numRiders || input.numRiders,
  notes: route.notes || input.notes,
  ...getTimes(route),
});

/** Nobody pays by card and in cash: the way back of a ride must not charge the rider's card as well. */
function getPayment(input: EstimateInput, route: EstimateRouteInput) {
  const type = PaymentMethodTypeStore.getPaymentMethodType(route.paymentMethodTypeId ?? '');
  const isPaidWithoutMethod = !!type && !type.paymentProvider;
  // Any other kind says nothing without a method.
  const { paymentMethodId, paymentMethodTypeId } =
    route.paymentMethodId || isPaidWithoutMethod ? route : input;
  return { paymentMethodId, paymentMethodTypeId };
}

/** One time takes the other's place. */
function getTimes({ estimatedDropoffTime, estimatedPickupTime }: EstimateRouteInput) {
  if (estimatedDropoffTime) {
    return { requestedDropoffTs: estimatedDropoffTime, requestedPickupTs: null };
  }
  return estimatedPickupTime
    ? { requestedPickupTs: estimatedPickupTime, requestedDropoffTs: null }
    : {};
}
