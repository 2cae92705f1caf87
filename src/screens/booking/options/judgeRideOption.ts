import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftPassLinkEnabled, isLyftPassOffered } from '@/app/booking/lyftPass';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { isMultimodalEnabled } from '../RideOptionsHelpers';

/**
 * What the last answers say of a service, a journey or the partner's pass. It is left open when a failure
 * took the place of the answer that would have told.
 */
export function judgeRideOption(store: EstimateStore, id: string): 'offered' | 'open' | 'gone' {
  if (!id) return 'gone';
  if (isOffered(store, id)) return 'offered';
  return isLeftOpen(store, id) ? 'open' : 'gone';
}

export function canBook(store: EstimateStore, serviceId: string): boolean {
  const estimate = store.getSelectedEstimate(serviceId);
  return (
    estimate !== null && ConditionalEligibilityHelper.isEligible(estimate.conditionalEligibility)
  );
}

export const canBookAny = (store: EstimateStore): boolean =>
  !!store.estimateServices?.some(({ serviceId }) => canBook(store, serviceId));

const isOffered = (store: EstimateStore, id: string): boolean =>
  (id === ExternalRideOptions.Lyft && isLyftPassOffered(store)) ||
  canBook(store, id) ||
  (isMultimodalEnabled() && JourneyStore.getJourneyFromId(id) !== null);

function isLeftOpen(store: EstimateStore, id: string): boolean {
  if (id === ExternalRideOptions.Lyft) {
    return isLyftPassLinkEnabled() && store.areLyftEstimatesUnknown;
  }
  // It is kept as it was when the rider chose it.
  const { selectedJourney } = JourneyStore;
  return selectedJourney?.id === id
    ? isMultimodalEnabled() && JourneyStore.isLeftOpen(selectedJourney)
    : store.isLeftOpen(id);
}
