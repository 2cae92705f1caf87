import { handleSilently } from '@/app/errors/handleSilently';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { readFailure } from '@/app/errors/readFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import {
  PaymentFlowHelper,
  type PaymentReference,
  type PurchaseResult,
} from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { getRequest } from '@/app/requests/rides';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import { PRE_PICKUP_REQUEST_STATUSES } from './requestStatuses';
import { RequestStore } from './RequestStore';
import { isChanged } from './RideCalls';

export type RequestChange = Pick<Request, 'riders'> | Pick<Request, 'accessibilityFeatures'>;

type Outcome = PurchaseResult<Request> & {
  /** By a try of which no answer came. Nothing was changed or paid for now. */
  wasMadeEarlier?: boolean;
};

/**
 * Changes a ride, and charges the whole new fare if the estimate asks for it. Null: the ride can't be
 * changed any more. A change that an earlier try made, though no answer came, isn't paid for again.
 */
export async function purchaseRequestChange(
  requestId: string,
  change: RequestChange,
  { fare, requiresNewCharge }: RequestFareEstimate,
): Promise<Outcome | null> {
  const request = await getRequest(requestId);
  await RequestStore.updateRequestOptimistically(requestId, request);
  // What the rides were paid with can't pay for another change.
  const rides = [request, ...RequestStore.requestMap.values()];
  OpenChargeStore.forget(...rides.map(({ chargeId }) => chargeId));
  if (isChanged(request, change)) {
    // A record that leaves out an empty list would leave there what the rider has taken away.
    await RequestStore.updateRequestOptimistically(requestId, change);
    return { success: true, value: request, wasMadeEarlier: true };
  }

  const isHeld = RequestStore.requestMap.has(requestId);
  if (!isHeld || !PRE_PICKUP_REQUEST_STATUSES.includes(request.status)) return null;

  const update = async (reference?: PaymentReference) => {
    const changed = await RequestStore.updateRequest(requestId, { ...change, ...reference });
    if (!changed) throw new Error('The ride is not held any more');
    return changed;
  };

  try {
    if (!requiresNewCharge) {
      return await PaymentFlowHelper.purchaseWithServerBasedFlow(null, () => update());
    }
    const method = PaymentMethodStore.getPaymentMethodById(request.paymentMethodId);
    const price = { amount: fare.total, currency: fare.currency };
    return await purchaseOnce({
      kind: 'rideChange',
      paymentMethod: method,
      price,
      findDone: async () => {
        const current = await getRequest(requestId);
        OpenChargeStore.forget(current.chargeId);
        return isChanged(current, change) ? { success: true, value: current } : null;
      },
      action: update,
    });
  } catch (error) {
    if (!isUncharged(error)) throw error;

    handleSilently(error);
    const message = st.payments.paymentErrorPaymentMethod();
    return { success: false, reason: { type: PaymentFailureType.PaymentMethodError, message } };
  }
}

/** Whether the rider can be told that nothing was charged. */
const isUncharged = (error: unknown): boolean =>
  !isOutcomeUnknown(error) &&
  !(error instanceof UncertainOutcomeError) &&
  !isSignInRefused(readFailure(error));
