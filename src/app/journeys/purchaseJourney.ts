import type { EstimateInput } from '@/app/booking/EstimateInput';
import { isSameTrip, type TripIdentity } from '@/app/booking/isSameTrip';
import type { Price, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { Journey } from '@/domain/records/Journey';
import { getEstimateIds } from '@/app/requests/journeys';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { JourneyStore } from './JourneyStore';

/**
 * Books a journey and pays for its rides. One that an earlier try booked, though no answer came, is
 * neither booked nor paid for again.
 */
export const purchaseJourney = (
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  journey: Journey,
  input: EstimateInput,
): Promise<PurchaseResult<Journey>> =>
  purchaseOnce({
    kind: 'journey',
    paymentMethod,
    price,
    estimateIds: getEstimateIds(journey),
    findDone: async (open) => {
      const lost = await JourneyStore.findLostJourney(input);
      if (lost || !open) return lost;

      const paid = await JourneyStore.findBooked(open.estimateIds);
      return paid && isSameTrip(identify(paid), identify(journey)) ? paid : null;
    },
    action: (reference) => JourneyStore.createJourney({ ...journey, ...reference }, input),
  });

const identify = (journey: Journey): TripIdentity => ({
  pickup: journey.requestedStartLocation,
  dropoff: journey.requestedEndLocation,
  riders: journey.riders,
  accessibilityFeatures: journey.accessibilityFeatures,
  ts: journey.requestedTs,
});
