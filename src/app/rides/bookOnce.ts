import { handleSilently } from '@/app/errors/handleSilently';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { readFailure } from '@/app/errors/readFailure';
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
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { dayAndTimeToString } from '@/app/time/timeTexts';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { DAY } from '@/domain/time/units';
import { type Departure, isSameTrip, type TripIdentity } from './isSameTrip';
import { type OpenBooking, OpenBookingStore } from './OpenBookingStore';
import { isOngoing } from './requestStatuses';
import { RequestStore } from './RequestStore';

interface Booking<Trip> {
  kind: OpenBooking['kind'];
  paymentMethod: PaymentMethod | null | undefined;
  price: Price;
  /** Of the rides that it books. */
  estimateIds: readonly string[];
  wanted: TripIdentity;
  /** The trip that an ongoing ride is or belongs to. Null when the platform lists it no more. */
  findTrip: (ride: Request) => Promise<Trip | null>;
  identify: (booked: Trip, departure: Departure) => TripIdentity;
  /** Why it is too late to book the trip, if it is. */
  findObstacle?: () => PurchaseFailure | null;
  book: PurchaseAction<Trip>;
}

/**
 * Books a trip and pays for it. A booking that went through although no answer came, even before a
 * restart, counts for the same trip. If it was another trip, the rider is told, and nothing is booked
 * until they press again.
 */
export function bookOnce<Trip>(booking: Booking<Trip>): Promise<PurchaseResult<Trip>> {
  const { kind, paymentMethod, price, estimateIds, wanted, findObstacle, book } = booking;
  const { accountId } = AuthenticatorHelper;
  /** Those that a look has asked for and not found. */
  let sought: readonly OpenBooking[] = [];

  const action = async (reference: PaymentReference) => {
    const { departure } = wanted;
    const sentTs = Time.getNowTs();
    const open = { accountId, kind, estimateIds, departure, sentTs, ...readCharge(reference) };
    OpenBookingStore.keep(open);
    try {
      const trip = await book(reference);
      settle(open);
      // The look didn't find the others. Only a charge is a reason to look again.
      OpenBookingStore.forget(...sought.filter(({ chargeId }) => !OpenChargeStore.has(chargeId)));
      return trip;
    } catch (error) {
      // Another booking that ran beside this one may have forgotten it.
      if (isOutcomeUnknown(error)) OpenBookingStore.keep(open);
      else OpenBookingStore.forget(open);
      throw error;
    }
  };
  const findDone = async () => {
    const bookings = OpenBookingStore.list(accountId);
    try {
      const earlier = await findOpenBooking(booking, bookings);
      if (earlier) return earlier;
      sought = bookings;
    } catch (error) {
      if (!isAnswered(error) || !bookings.every(isOld)) throw error;
      handleSilently(error);
    }
    return findObstacle?.() ?? null;
  };
  return purchaseOnce({ kind, paymentMethod, price, findDone, action });
}

/** A platform that can't tell what became of them must not keep the rider from ever booking again. */
const isOld = ({ sentTs }: OpenBooking): boolean => sentTs < Time.getNowTs() - DAY;

function isAnswered(error: unknown): boolean {
  const failure = readFailure(error);
  return failure.status !== undefined && !isSignInRefused(failure);
}

async function findOpenBooking<Trip>(
  booking: Booking<Trip>,
  bookings: readonly OpenBooking[],
): Promise<PurchaseResult<Trip> | null> {
  if (bookings.length === 0) return null;

  const rides = await RequestStore.findBookedRequests(bookings.flatMap((each) => each.estimateIds));
  // The rider may have known of them, and have tried again at the same offer: that try stays open.
  const past = rides.filter((ride) => !isOngoing(ride));
  OpenChargeStore.forget(...past.map(({ chargeId }) => chargeId));

  let other: Recognized<Trip> | null = null;
  for (const ride of rides.filter(isOngoing)) {
    const recognized = await recognize(booking, bookings, ride);
    if (recognized?.wantedTrip) {
      settle(recognized.open);
      return { success: true, value: recognized.wantedTrip };
    }
    other ??= recognized;
  }

  if (!other) return null;
  settle(other.open);
  return tellEarlierBooking(other.ts);
}

interface Recognized<Trip> {
  open: OpenBooking;
  ts: number;
  /** Null if the rider now wants another one. */
  wantedTrip: Trip | null;
}

/** Which booking got the ride, and whether its trip is the one that the rider wants now. */
async function recognize<Trip>(
  { kind, wanted, findTrip, identify }: Booking<Trip>,
  bookings: readonly OpenBooking[],
  ride: Request,
): Promise<Recognized<Trip> | null> {
  const open = findTry(bookings, ride);
  if (!open) return null;
  const trip = open.kind === kind ? await findTrip(ride) : null;
  const identity = trip && identify(trip, open.departure);
  return {
    open,
    ts: identity?.ts ?? ride.requestedDropoffTs ?? ride.requestedPickupTs,
    wantedTrip: identity && isSameTrip(identity, wanted) ? trip : null,
  };
}

/** The try that got the ride. There may be several at the same estimate, each to be paid another way. */
function findTry(
  bookings: readonly OpenBooking[],
  { estimateId, chargeId }: Request,
): OpenBooking | undefined {
  const tries = bookings.filter(({ estimateIds }) => estimateIds.includes(estimateId ?? ''));
  return tries.find((open) => open.chargeId === (chargeId ?? undefined)) ?? tries[0];
}

/** Its charge has paid. A look for other tries at the same estimate would find the same ride again. */
function settle({ estimateIds, chargeId }: OpenBooking): void {
  const tries = OpenBookingStore.bookings.filter((each) =>
    each.estimateIds.some((id) => estimateIds.includes(id)),
  );
  OpenBookingStore.forget(...tries);
  OpenChargeStore.forget(chargeId);
}

const readCharge = (reference: PaymentReference) =>
  'chargeId' in reference ? { chargeId: reference.chargeId } : {};

const tellEarlierBooking = (ts: number): PurchaseFailure => ({
  success: false,
  reason: {
    type: PaymentFailureType.EarlierBooking,
    title: st.payments.earlierBookingTitle(),
    message: st.payments.earlierBooking({ time: dayAndTimeToString(ts) }),
  },
});
