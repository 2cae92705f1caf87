import { isSameTrip, type TripIdentity } from '@/app/booking/isSameTrip';
import type { Price, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { Time } from '@/domain/time/Time';
import { RequestStore } from './RequestStore';

type Body = Omit<RequestBody, 'paymentMethodId' | 'chargeId'>;
type WantedTime = Parameters<typeof RequestStore.createRequest>[1];

/**
 * Books a ride and pays for it. A ride that an earlier try booked, though no answer came, is neither
 * booked nor paid for again.
 */
export const purchaseRequest = (
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  body: Body,
  time: WantedTime,
): Promise<PurchaseResult<Request>> =>
  purchaseOnce({
    kind: 'ride',
    paymentMethod,
    price,
    estimateIds: [body.estimateId],
    findDone: async (open) => {
      const lost = await RequestStore.findLostRequest(body, time);
      if (lost || !open) return lost;

      const paid = await RequestStore.findBookedRequest(open.estimateIds);
      return paid && isWanted(paid, body, time) ? paid : null;
    },
    action: (reference) => RequestStore.createRequest({ ...body, ...reference }, time),
  });

function isWanted(
  booked: Request,
  body: Body,
  { requestedPickupTs, requestedDropoffTs }: WantedTime,
): boolean {
  const bookedTs = requestedDropoffTs ? booked.requestedDropoffTs : booked.requestedPickupTs;
  const wantedTs = requestedPickupTs || requestedDropoffTs || Time.getNowTs();
  return isSameTrip(identify(booked, bookedTs ?? 0), identify(body, wantedTs));
}

const identify = (trip: Request | Body, ts: number): TripIdentity => ({
  pickup: trip.requestedPickupLocation,
  dropoff: trip.requestedDropoffLocation,
  riders: trip.riders,
  accessibilityFeatures: trip.accessibilityFeatures,
  ts,
});
