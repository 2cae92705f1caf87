import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftPassOffered } from '@/app/booking/lyftPass';
import { readFailure } from '@/app/errors/readFailure';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { ErrorName } from '@/domain/errors/ErrorName';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { isMultimodalEnabled } from '../RideOptionsHelpers';

/**
 * Chooses for riders who haven't chosen yet. What is chosen stays as long as it is offered. After that
 * nothing takes the place of a rider's own choice until they choose again.
 */
export function setDefaultRideOption(
  estimateStore: EstimateStore,
  setRideOption: (id?: string) => void,
  selectedRideOptionId: string,
  hasRiderChosen: boolean,
): void {
  // Without an answer of the platform nobody knows whether the rider's choice is gone.
  if (hasRiderChosen && !estimateStore.estimateServices) return;
  // Banned riders read why they can't ride. They have nothing to choose from.
  const isBanned = readFailure(estimateStore.estimateError).name === ErrorName.UserBannedError;
  if (!isBanned && isOffered(estimateStore, selectedRideOptionId)) return;
  setRideOption(isBanned || hasRiderChosen ? undefined : findDefault(estimateStore));
}

const isOffered = (store: EstimateStore, id: string): boolean =>
  (id === ExternalRideOptions.Lyft && isLyftPassOffered(store)) ||
  canBook(store, id) ||
  (isMultimodalEnabled() && JourneyStore.getJourneyFromId(id) !== null);

/** The partner's pass, else the first service for the wanted time. Journeys if no service comes at all. */
function findDefault(store: EstimateStore): string | undefined {
  if (isLyftPassOffered(store)) return ExternalRideOptions.Lyft;
  if (store.estimateServices?.length && store.estimatesAreAvailable) {
    return store.estimateServices.find(
      ({ serviceId }) =>
        canBook(store, serviceId) &&
        store.getSelectedEstimate(serviceId)?.isDesiredWindow !== false,
    )?.serviceId;
  }
  if (!isMultimodalEnabled()) return undefined;
  const { mixedJourneys, transitJourneys, walkingOnlyJourney } = JourneyStore;
  return [...mixedJourneys, ...transitJourneys, ...walkingOnlyJourney][0]?.id;
}

function canBook(store: EstimateStore, serviceId: string): boolean {
  const estimate = store.getSelectedEstimate(serviceId);
  return (
    estimate !== null && ConditionalEligibilityHelper.isEligible(estimate.conditionalEligibility)
  );
}
