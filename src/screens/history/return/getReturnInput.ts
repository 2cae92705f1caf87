import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import { parseAccessibilityFeatureMapToArray } from '@/app/booking/accessibilityFeatureCounts';
import { parseSuggestionToEstimateInput } from '@/app/booking/parseSuggestionToEstimateInput';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { HOUR } from '@/domain/time/units';
import type { BookedTrip } from './ReturnTripScreen';

/** The way back from a booked trip: the same riders, an hour after the latest arrival. */
export function getReturnInput(
  { request, journey, userInput }: BookedTrip,
  origin: AutoSuggestion,
  destination: AutoSuggestion,
): EstimateRouteInput {
  const { riders, paymentMethodId, paymentMethodTypeId, numRiders, notes } = request ?? userInput;
  const latestArrivalTs = request ? request.estimatedDropoffTime.maxTs : journey.scheduledMaxEndTs;
  return {
    ...parseSuggestionToEstimateInput(origin, destination),
    riders,
    // A booking input counts them by type, which the ride options don't take from a path.
    accessibilityFeatures: request
      ? request.accessibilityFeatures
      : parseAccessibilityFeatureMapToArray(userInput.accessibilityFeatures),
    paymentMethodId,
    paymentMethodTypeId,
    numRiders,
    notes,
    estimatedPickupTime: latestArrivalTs + HOUR,
  };
}
