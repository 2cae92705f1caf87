import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { Price, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { Journey } from '@/domain/records/Journey';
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
  purchaseOnce(
    paymentMethod,
    price,
    () => JourneyStore.findLostJourney(input),
    (reference) => JourneyStore.createJourney({ ...journey, ...reference }, input),
  );
