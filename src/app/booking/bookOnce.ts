import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import type {
  PaymentReference,
  Price,
  PurchaseAction,
  PurchaseFailure,
  PurchaseResult,
} from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { isOngoing } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { dayAndTimeToString } from '@/app/time/timeTexts';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import { type Departure, isSameTrip, type TripIdentity } from './isSameTrip';
import { type OpenBooking, OpenBookingStore } from './OpenBookingStore';

interface Booking<Trip> {
  kind: OpenBooking['kind'];
  paymentMethod: PaymentMethod | null | undefined;
  price: Price;
  /** Of the rides that it books. */
  estimateIds: readonly string[];
  wanted: TripIdentity;
  /** The trip that a booked ride is or belongs to. Null when it is over. */
  findTrip: (ride: Request) => Promise<Trip | null>;
  identify: (booked: Trip, departure: Departure) => TripIdentity;
  book: PurchaseAction<Trip>;
}

/**
 * Books a trip and pays for it. A booking that went through although no answer came, even before a
 * restart, counts for the same trip. If it was another trip, the rider is told, and nothing is booked
 * until they press again.
 */
export function bookOnce<Trip>(booking: Booking<Trip>): Promise<PurchaseResult<Trip>> {
  const { kind, paymentMethod, price, estimateIds, wanted, book } = booking;
  const riderId = AuthenticatorHelper.userId;

  const action = async (reference: PaymentReference) => {
    const { departure } = wanted;
    const open = { riderId, kind, estimateIds, departure, ...readCharge(reference) };
    OpenBookingStore.keep(open);
    try {
      const trip = await book(reference);
      settle(open);
      OpenBookingStore.forget(...OpenBookingStore.list(riderId).filter(isOvertakenBy(open)));
      return trip;
    } catch (error) {
      if (!isOutcomeUnknown(error)) OpenBookingStore.forget(open);
      throw error;
    }
  };
  const findDone = () => findOpenBooking(booking, OpenBookingStore.list(riderId));
  return purchaseOnce({ kind, paymentMethod, price, findDone, action });
}

async function findOpenBooking<Trip>(
  { kind, wanted, findTrip, identify }: Booking<Trip>,
  bookings: readonly OpenBooking[],
): Promise<PurchaseResult<Trip> | null> {
  if (bookings.length === 0) return null;

  const rides = await RequestStore.findBookedRequests(bookings.flatMap((each) => each.estimateIds));
  const others: { open: OpenBooking; ride: Request }[] = [];
  for (const open of bookings) {
    const ride = rides.find(({ estimateId }) => open.estimateIds.includes(estimateId ?? ''));
    if (!ride) continue;

    const trip = open.kind === kind ? await findTrip(ride) : null;
    if (trip && isSameTrip(identify(trip, open.departure), wanted)) {
      settle(open);
      return { success: true, value: trip };
    }
    if (trip || isOngoing(ride)) others.push({ open, ride });
    else settle(open);
  }

  const [other] = others;
  if (!other) return null;
  settle(other.open);
  return tellEarlierBooking(other.ride);
}

/** What was to pay for it has done so. */
function settle(open: OpenBooking): void {
  OpenBookingStore.forget(open);
  OpenChargeStore.forget(open.chargeId);
}

/**
 * Whether nobody needs to look for an open booking any more once a later one has gone through: at the
 * same estimate there is only one. Any other is forgotten, too, unless a charge may have paid for it.
 */
const isOvertakenBy =
  (booked: OpenBooking) =>
  (open: OpenBooking): boolean =>
    open.estimateIds.some((id) => booked.estimateIds.includes(id)) ||
    !OpenChargeStore.has(open.chargeId);

const readCharge = (reference: PaymentReference) =>
  'chargeId' in reference ? { chargeId: reference.chargeId } : {};

const tellEarlierBooking = (ride: Request): PurchaseFailure => ({
  success: false,
  reason: {
    type: PaymentFailureType.EarlierBooking,
    title: st.payments.earlierBookingTitle(),
    message: st.payments.earlierBooking({
      time: dayAndTimeToString(ride.requestedDropoffTs ?? ride.requestedPickupTs),
    }),
  },
});
