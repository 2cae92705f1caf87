import type { Price, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { Time } from '@/domain/time/Time';
import { bookOnce } from './bookOnce';
import type { Departure, TripIdentity } from './isSameTrip';
import { RequestStore } from './RequestStore';
import { isDrawable } from './RideCalls';

type Body = Omit<RequestBody, 'paymentMethodId' | 'chargeId'>;

/** Books a ride and pays for it. `plannedTs`: the pickup as it was offered, unless the rider leaves now. */
export const purchaseRequest = (
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  body: Body,
  plannedTs: number | null,
): Promise<PurchaseResult<Request>> =>
  bookOnce({
    kind: 'ride',
    paymentMethod,
    price,
    estimateIds: [body.estimateId],
    wanted: identify(body, plannedTs ?? Time.getNowTs(), {
      leavesNow: plannedTs === null,
      plannedTs,
      buses: [],
    }),
    findTrip: async (ride) => (isDrawable(ride) ? ride : null),
    identify: (ride, departure) =>
      identify(ride, ride.requestedDropoffTs ?? ride.requestedPickupTs, departure),
    book: (reference) => RequestStore.createRequest({ ...body, ...reference }),
  });

const identify = (trip: Request | Body, ts: number, departure: Departure): TripIdentity => ({
  pickup: trip.requestedPickupLocation,
  dropoff: trip.requestedDropoffLocation,
  riders: trip.riders,
  accessibilityFeatures: trip.accessibilityFeatures,
  ts,
  departure,
});
