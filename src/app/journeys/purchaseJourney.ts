import type { EstimateInput } from '@/app/booking/EstimateInput';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import type { Price, PurchaseFailure, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { getEstimateIds } from '@/app/requests/journeys';
import { bookOnce } from '@/app/rides/bookOnce';
import type { Departure, TripIdentity } from '@/app/rides/isSameTrip';
import { st } from '@/app/texts/st';
import type { Journey, OnDemandLeg } from '@/domain/records/Journey';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import { getFirstDemandLeg, getRouteName, isOnDemandLeg, isTransitLeg } from './JourneyLegHelpers';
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
  const { riders, accessibilityFeatures } = getFirstDemandLeg(journey) ?? {};
  return {
    pickup: journey.requestedStartLocation,
    dropoff: journey.requestedEndLocation,
    riders,
    accessibilityFeatures,
    ts: journey.requestedTs,
    departure,
  };
}

function getDeparture(journey: Journey, input: EstimateInput): Departure {
  const leavesNow = !input.requestedPickupTs && !input.requestedDropoffTs;
  const buses = journey.legs
    .filter(isTransitLeg)
    .map((leg) => ({ line: getRouteName(leg), ts: leg.startTs }));
  const plannedTs = leavesNow || buses.length > 0 ? null : journey.scheduledStartTs;
  return { leavesNow, plannedTs, buses };
}

/** Estimates may be wrong by this much. */
const TOO_LATE = 2 * MINUTE;

/**
 * Whether a ride would miss the bus that it leads to even if it began now. The ride may come later than
 * that, but so may the bus, or the next one will do. A bus before the ride may have left with the rider.
 */
const isBusMissed = ({ legs }: Journey): boolean =>
  legs.some((leg, at) => {
    const bus = legs.slice(at).find(isTransitLeg);
    return (
      !!bus && isOnDemandLeg(leg) && Time.getNowTs() + getRideTime(leg) > bus.startTs + TOO_LATE
    );
  });

const getRideTime = ({ estimatedPickupTime, estimatedDropoffTime }: OnDemandLeg): number =>
  estimatedDropoffTime.ts - estimatedPickupTime.ts;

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
