import type { EstimateInput } from '@/app/booking/EstimateInput';
import { isOfferOld } from '@/app/booking/offerAge';
import { tellOfferGone } from '@/app/booking/tellOfferGone';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleSilently } from '@/app/errors/handleSilently';
import { showFailure } from '@/app/errors/showFailure';
import { getJourneyFailure } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { purchaseJourney } from '@/app/journeys/purchaseJourney';
import { LoadingStore } from '@/app/LoadingStore';
import { Pathname } from '@/app/navigation/Pathname';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { getEstimateIds, getJourney } from '@/app/requests/journeys';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { Journey } from '@/domain/records/Journey';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { getJourneyPrice } from './getJourneyPrice';

/** What the offer of a return trip starts from. */
export interface BookedJourney {
  journey: Journey;
  userInput: EstimateInput;
  request: null;
  estimate: null;
}

const OLD_OFFER: readonly PaymentFailureType[] = [
  PaymentFailureType.PriceChange,
  PaymentFailureType.TooLate,
];

/** Outlives the screens: a rider who leaves one while a booking runs must not start another one. */
const loadingStore = new LoadingStore();

export const isJourneyBeingBooked = (): boolean => !!loadingStore.isLoading();

/** Whether the fares of its rides have run out: the ride options have new ones. */
export const isJourneyOfferOld = (journey: Journey): boolean =>
  getEstimateIds(journey).some(isOfferOld);

/**
 * Gives the operation that books a journey, pays for its rides and leads on to it. It never fails:
 * the rider is told what went wrong and can try again. True: the offer has run out, the price has changed
 * or the bus has left, so they first have to see the ride options as they are now.
 */
export function useCreateJourney(handleNavigateReturnTrip: (booked: BookedJourney) => void) {
  const navigateToScreen = useNavigateToScreen();

  const create = async (
    journey: Journey | null,
    userInput: EstimateInput | null | undefined,
  ): Promise<boolean> => {
    if (!journey || !userInput) {
      showFailure(st.helpers.errorHelpers.generalAlertTitle());
      return false;
    }

    if (isJourneyOfferOld(journey)) {
      tellOfferGone();
      return true;
    }

    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      const result = await purchase(journey, userInput);
      if (!isCurrent()) return false;
      if (!result.success) {
        PaymentFlowHelper.throwPaymentFailureReasonAlert(result.reason);
        return OLD_OFFER.includes(result.reason.type);
      }

      const booked = await readAnew(result.value);
      if (!isCurrent()) return false;
      if (JourneyStore.isActiveRequest(booked)) {
        navigateToScreen(Pathname.JourneyInProgress);
      } else {
        navigateToScreen(Pathname.Home);
        if (getJourneyFailure(booked)) return false;
        handleNavigateReturnTrip({ journey: booked, userInput, request: null, estimate: null });
      }
    } catch (error) {
      handleActionError(error);
    }
    return false;
  };

  return (...booking: Parameters<typeof create>) => loadingStore.execute(create(...booking));
}

function purchase(journey: Journey, input: EstimateInput) {
  const method = PaymentMethodStore.getPaymentMethodById(input.paymentMethodId);
  return purchaseJourney(method, getJourneyPrice(journey), journey, input);
}

/** The journey is booked: what fails from now on can't change that. */
async function readAnew(journey: Journey): Promise<Journey> {
  const { requestIds, scheduledStartTs: requestedPickupTs } = journey;
  RequestStore.awaitRides((requestIds ?? []).map((id) => ({ id, requestedPickupTs })));
  RequestStore.refreshData().catch(handleSilently);
  try {
    return await getJourney(journey.id);
  } catch (error) {
    handleSilently(error);
    return journey;
  }
}
