import type { EstimateInput } from '@/app/booking/EstimateInput';
import { handleSilently } from '@/app/errors/handleSilently';
import { showFailure } from '@/app/errors/showFailure';
import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { fetchEstimatesforOnDemandLegs } from '@/app/journeys/legEstimates';
import { st } from '@/app/texts/st';
import type { Journey } from '@/domain/records/Journey';

/**
 * The journey with the fares of its rides, to be paid as chosen. If there are none, the rider is told,
 * unless they have chosen something else by then.
 */
export async function estimateJourney(
  journey: Journey,
  { paymentMethodId = null, paymentMethodTypeId = null }: EstimateInput,
  isStillWanted: () => boolean,
): Promise<Journey | null> {
  try {
    const estimated = await fetchEstimatesforOnDemandLegs(journey);
    if (!estimated) {
      if (isStillWanted()) showFailure(st.components.journey.journeyEstimate.noEstimatesFound());
      return null;
    }
    // The rider may have chosen another way to pay since the journey was found.
    const legs = estimated.legs.map((leg) =>
      isOnDemandLeg(leg) ? { ...leg, paymentMethodId, paymentMethodTypeId } : leg,
    );
    return { ...estimated, legs };
  } catch (error) {
    handleSilently(error);
    const { noEstimateForJourneyTitle, noEstimateForJourneyMessage } =
      st.components.rideOptionsCard;
    if (isStillWanted()) showFailure(noEstimateForJourneyTitle(), noEstimateForJourneyMessage());
    return null;
  }
}
