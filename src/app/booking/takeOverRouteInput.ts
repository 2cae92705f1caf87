import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { parseAccessibilityFeatureArrayToMap } from './accessibilityFeatureCounts';
import type { EstimateRouteInput } from './BookingRouteState';
import type { EstimateInput } from './EstimateInput';

/** The booking with what the path brings along, such as the riders of a way back. */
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
