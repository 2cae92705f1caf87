import { bookOnce } from '@/app/booking/bookOnce';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { Departure, TripIdentity } from '@/app/booking/isSameTrip';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import type { Price, PurchaseFailure, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { getEstimateIds } from '@/app/requests/journeys';
import { st } from '@/app/texts/st';
import type { Journey, OnDemandLeg } from '@/domain/records/Journey';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import {
  getFirstDemandLeg,
  getRouteName,
  hasBusLeft,
  isOnDemandLeg,
  isTransitLeg,
} from './JourneyLegHelpers';
import { JourneyStore } from './JourneyStore';

/** Books a journey and pays for its rides. */
export const purchaseJourney = (
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  journey: Journey,
  input: EstimateInput,
): Promise<PurchaseResult<Journey>> =>
  bookOnce({
    kind: 'journey',
    paymentMethod,
    price,
    estimateIds: getEstimateIds(journey),
    wanted: identify(journey, getDeparture(journey, input)),
    findTrip: ({ estimateId }) => JourneyStore.findBooked(estimateId ? [estimateId] : []),
    identify,
    findObstacle: () => (isBusMissed(journey) ? tellMissedBus() : null),
    book: (reference) => JourneyStore.createJourney({ ...journey, ...reference }),
  });

function identify(journey: Journey, departure: Departure): TripIdentity {
  // The journey itself says nothing of them: its planner isn't told who travels.
  const { riders = [], accessibilityFeatures = [] } = getFirstDemandLeg(journey) ?? {};
  return {
    pickup: journey.requestedStartLocation,
    dropoff: journey.requestedEndLocation,
    riders,
    accessibilityFeatures,
    ts: journey.requestedTs,
    departure,
  };
}

/** Its buses, or the time of a planned journey without any. */
function getDeparture(journey: Journey, input: EstimateInput): Departure {
  const leavesNow = !input.requestedPickupTs && !input.requestedDropoffTs;
  const buses = journey.legs
    .filter(isTransitLeg)
    .map((leg) => `${getRouteName(leg)} ${leg.startTs}`);
  const plannedTs = leavesNow ? '' : `${journey.scheduledStartTs}`;
  return { leavesNow, fixed: buses.join() || plannedTs };
}

/** Estimates may be wrong by this much. Whoever arrives even later has surely missed the bus. */
const TOO_LATE = 2 * MINUTE;

/** Whether the bus has left, or will have left when the ride gets there. */
const isBusMissed = (journey: Journey): boolean =>
  hasBusLeft(journey) ||
  journey.legs.some((leg, at) => {
    const bus = journey.legs.slice(at).find(isTransitLeg);
    return !!bus && isOnDemandLeg(leg) && getArrivalTs(leg) > bus.startTs + TOO_LATE;
  });

/** As estimated, or later: the estimate grows old while riders make up their mind. */
function getArrivalTs({ estimatedPickupTime, estimatedDropoffTime }: OnDemandLeg): number {
  const duration = estimatedDropoffTime.ts - estimatedPickupTime.ts;
  return Math.max(estimatedDropoffTime.ts, Time.getNowTs() + duration);
}

function tellMissedBus(): PurchaseFailure {
  const { noEstimateForJourneyTitle, noEstimateForJourneyMessage } = st.components.rideOptionsCard;
  return {
    success: false,
    reason: {
      type: PaymentFailureType.TooLate,
      title: noEstimateForJourneyTitle(),
      message: noEstimateForJourneyMessage(),
    },
  };
}
