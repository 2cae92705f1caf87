import type { Price, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { RequestStore } from './RequestStore';

type Arguments = Parameters<typeof RequestStore.createRequest>;

/**
 * Books a ride and pays for it. A ride that an earlier try booked, though no answer came, is neither
 * booked nor paid for again.
 */
export const purchaseRequest = (
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  body: Omit<RequestBody, 'paymentMethodId' | 'chargeId'>,
  time: Arguments[1],
): Promise<PurchaseResult<Request>> =>
  purchaseOnce(
    paymentMethod,
    price,
    () => RequestStore.findLostRequest(body, time),
    (reference) => RequestStore.createRequest({ ...body, ...reference }, time),
  );
