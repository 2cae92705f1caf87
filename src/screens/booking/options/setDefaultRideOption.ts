import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftEstimateAvailable, isLyftPassLinkEnabled } from '@/app/booking/lyftPass';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { isMultimodalEnabled } from '../RideOptionsHelpers';

type SetRideOption = (id?: string) => void;

/**
 * Chooses for riders who haven't chosen yet, and takes back a choice that can't be booked any more. The
 * first journey of several modes, when no service comes, and the partner's pass take every other's place.
 */
export function setDefaultRideOption(
  estimateStore: EstimateStore,
  setRideOption: SetRideOption,
  selectedRideOptionId: string,
): void {
  if (estimateStore.estimateServices?.length && estimateStore.estimatesAreAvailable) {
    chooseService(estimateStore, setRideOption, selectedRideOptionId);
  } else if (isMultimodalEnabled()) {
    const { mixedJourneys, transitJourneys, walkingOnlyJourney } = JourneyStore;
    const [first] = [...mixedJourneys, ...transitJourneys, ...walkingOnlyJourney];
    if (first) setRideOption(first.id);
  }
  if (isLyftPassLinkEnabled() && isLyftEstimateAvailable(estimateStore)) {
    setRideOption(ExternalRideOptions.Lyft);
  }
}

function chooseService(store: EstimateStore, setRideOption: SetRideOption, selectedId: string) {
  const isChosen =
    store.getEstimateServiceById(selectedId) !== null ||
    JourneyStore.getJourneyFromId(selectedId) !== null;

  for (const { serviceId } of store.estimateServices ?? []) {
    const estimate = store.getSelectedEstimate(serviceId);
    const isEligible = ConditionalEligibilityHelper.isEligible(estimate?.conditionalEligibility);
    if (!isEligible && serviceId === selectedId) setRideOption();
    if (!isChosen && estimate && estimate.isDesiredWindow !== false && isEligible) {
      setRideOption(serviceId);
      return;
    }
  }
}
