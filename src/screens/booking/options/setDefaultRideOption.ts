import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftPassOffered } from '@/app/booking/lyftPass';
import { readFailure } from '@/app/errors/readFailure';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { ErrorName } from '@/domain/errors/ErrorName';
import { isMultimodalEnabled } from '../RideOptionsHelpers';
import { canBook, judgeRideOption } from './judgeRideOption';

/**
 * Chooses for riders who haven't chosen yet. What is chosen stays as long as it is offered, and a rider's
 * own choice also while nobody knows. After that nothing takes its place until they choose again.
 */
export function setDefaultRideOption(
  estimateStore: EstimateStore,
  setRideOption: (id?: string) => void,
  selectedRideOptionId: string,
  hasRiderChosen: boolean,
): void {
  // Banned riders read why they can't ride. They have nothing to choose from.
  const isBanned = readFailure(estimateStore.estimateError).name === ErrorName.UserBannedError;
  const state = judgeRideOption(estimateStore, selectedRideOptionId);
  if (!isBanned && (state === 'offered' || (state === 'open' && hasRiderChosen))) return;
  setRideOption(isBanned || hasRiderChosen ? undefined : findDefault(estimateStore));
}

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
