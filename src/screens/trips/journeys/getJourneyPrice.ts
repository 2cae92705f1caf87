import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import type { Price } from '@/app/payments/PaymentFlowHelper';
import type { Journey } from '@/domain/records/Journey';

/** What the rides of a journey cost, which are paid together. */
export function getJourneyPrice(journey: Journey): Price {
  const fares = journey.legs.filter(isOnDemandLeg).map(({ fare }) => fare);
  return {
    amount: fares.reduce((sum, { total }) => sum + total, 0),
    currency: fares[0]?.currency ?? '',
  };
}
