import type { EstimateInput } from '@/app/booking/EstimateInput';
import { getEstimateQuery } from '@/app/booking/getEstimateQuery';
import { getScheduledEstimates } from '@/app/booking/getScheduledEstimates';
import { noteOffer } from '@/app/booking/offerAge';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { handleSilently } from '@/app/errors/handleSilently';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Journey, JourneyLeg, OnDemandLeg } from '@/domain/records/Journey';
import { getEstimateQueryForLeg, isOnDemandLeg } from './JourneyLegHelpers';

/** The journey with the fares of its rides. Null when one of them can't be had. */
export async function fetchEstimatesforOnDemandLegs(journey: Journey): Promise<Journey | null> {
  const legs: JourneyLeg[] = [];
  for (const leg of journey.legs) {
    if (!isOnDemandLeg(leg)) {
      legs.push(leg);
      continue;
    }
    const askedMs = Date.now();
    const estimate = await getEstimateInfoForOnDemandLeg(leg);
    if (!estimate) return null;
    noteOffer(estimate, askedMs);
    const { riders, accessibilityFeatures } = leg;
    legs.push({ ...leg, ...estimate, estimateId: estimate.id, riders, accessibilityFeatures });
  }
  return { ...journey, legs };
}

export async function getEstimateInfoForOnDemandLeg(
  leg: OnDemandLeg,
): Promise<ServiceEstimate | null> {
  const input = await ParseEstimateHelper.parseEstimate({
    requestedPickupAddress: leg.requestedPickupAddress,
    requestedPickupLocation: leg.requestedPickupLocation,
    requestedDropoffAddress: leg.requestedDropoffAddress,
    requestedDropoffLocation: leg.requestedDropoffLocation,
  });
  return input && getEstimateForJourneyLeg(leg, input);
}

export async function getEstimateForJourneyLeg(
  leg: OnDemandLeg,
  input: EstimateInput,
): Promise<ServiceEstimate | null> {
  try {
    const query = {
      ...getEstimateQuery(getEstimateQueryForLeg(leg, input)),
      serviceId: leg.serviceId,
      riderId: AuthenticatorHelper.getUser().id,
      requestedPickupTs: leg.requestedPickupTs,
      deepSearch: true,
    };
    return await getScheduledEstimates(query, true);
  } catch (error) {
    handleSilently(error);
    throw new Error('Cannot find estimate for mixed journey', { cause: error });
  }
}
