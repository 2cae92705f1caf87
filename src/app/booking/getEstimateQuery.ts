import { WebViewHelper } from '@/app/requests/WebViewHelper';
import type { Point } from '@/domain/records/Geometry';
import { parseAccessibilityFeatureMapToArray } from './accessibilityFeatureCounts';
import type { EstimateInput } from './EstimateInput';

/** What every call about services and estimates tells of the trip. Fails without its two places. */
export const getEstimateQuery = (input: EstimateInput) => {
  const [pickupLongitude, pickupLatitude] = getPosition(input.requestedPickupLocation);
  const [dropoffLongitude, dropoffLatitude] = getPosition(input.requestedDropoffLocation);
  return {
    requestedPickupAddress: input.requestedPickupAddress,
    requestedDropoffAddress: input.requestedDropoffAddress,
    requestedPickupLatitude: pickupLatitude,
    requestedPickupLongitude: pickupLongitude,
    requestedDropoffLatitude: dropoffLatitude,
    requestedDropoffLongitude: dropoffLongitude,
    ...(input.paymentMethodTypeId && { paymentMethodTypeId: input.paymentMethodTypeId }),
    createdInterface: WebViewHelper.getCreatedInterface(),
    // The platform takes a list of records as repeated JSON texts.
    ...(input.riders
      ? { 'riders[]': input.riders.map((rider) => JSON.stringify(rider)) }
      : { numRiders: 1 }),
    'accessibilityFeatures[]': parseAccessibilityFeatureMapToArray(input.accessibilityFeatures).map(
      (feature) => JSON.stringify(feature),
    ),
  };
};

function getPosition(place: Point | null | undefined) {
  if (!place) throw new Error('The trip has no pickup or no drop-off point.');
  return place.coordinates;
}
