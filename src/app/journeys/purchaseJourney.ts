import type { EstimateInput } from '@/app/booking/EstimateInput';
import {
  PaymentFlowHelper,
  type Price,
  type PurchaseResult,
} from '@/app/payments/PaymentFlowHelper';
import type { Journey } from '@/domain/records/Journey';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { JourneyStore } from './JourneyStore';

/**
 * Books a journey and pays for its rides. One that an earlier try booked, though no answer came, is
 * neither booked nor paid for again.
 */
export async function purchaseJourney(
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  journey: Journey,
  input: EstimateInput,
): Promise<PurchaseResult<Journey>> {
  const lost = await JourneyStore.findLostJourney(input);
  if (lost) return { success: true, value: lost };
  return PaymentFlowHelper.purchase(paymentMethod, price, (reference) =>
    JourneyStore.createJourney({ ...journey, ...reference }, input),
  );
}
