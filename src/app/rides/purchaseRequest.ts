import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { captureError } from '@/app/errors/captureError';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import {
  PaymentFlowHelper,
  type PaymentReference,
  type Price,
  type PurchaseFailure,
  type PurchaseResult,
} from '@/app/payments/PaymentFlowHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { RequestStore } from './RequestStore';

type Arguments = Parameters<typeof RequestStore.createRequest>;

/** A charge that was taken for a ride which then wasn't booked, as far as anybody knows. */
let openCharge: { chargeId: string; purpose: object; isCurrent: () => boolean } | null = null;

/**
 * Books a ride and pays for it. A ride that an earlier try booked, though no answer came, is neither
 * booked nor paid for again; and a charge that an earlier try left without a ride pays for this one.
 */
export async function purchaseRequest(
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  body: Omit<RequestBody, 'paymentMethodId' | 'chargeId'>,
  time: Arguments[1],
): Promise<PurchaseResult<Request>> {
  const isCurrent = AuthenticatorHelper.beginSession();
  const purpose = { ...price, paymentMethodId: paymentMethod?.id };

  const book = (reference: PaymentReference): Promise<Request> => {
    if ('chargeId' in reference) openCharge = { ...reference, purpose, isCurrent };
    return RequestStore.createRequest({ ...body, ...reference }, time);
  };

  const purchase = async (): Promise<PurchaseResult<Request>> => {
    const lost = await RequestStore.findLostRequest(body, time);
    if (lost) return { success: true, value: lost };

    if (openCharge?.isCurrent() && isSameAnswer(openCharge.purpose, purpose)) {
      const result = await PaymentFlowHelper.purchaseWithCharge(openCharge.chargeId, book);
      // The platform may have given the money back by now, or used it for the ride it was meant for.
      const isSpent =
        !result.success && result.reason.type === PaymentFailureType.PaymentMethodError;
      if (!isSpent) return result;
    }
    return PaymentFlowHelper.purchase(paymentMethod, price, book);
  };

  try {
    const result = await purchase();
    const isOldPriceCharged =
      !result.success && result.reason.type === PaymentFailureType.PriceChange && !!openCharge;
    openCharge = null;
    return isOldPriceCharged ? tellOldCharge(result) : result;
  } catch (error) {
    throw explain(error);
  }
}

/** The charge was too small for the new price, and no ride will use it. */
const tellOldCharge = ({ reason }: PurchaseFailure): PurchaseFailure => ({
  success: false,
  reason: {
    ...reason,
    message: `${reason.message} ${st.payments.paymentErrorOldPriceCharged()}`,
  },
});

/** Whoever has paid for a ride that they didn't get must know it. */
function explain(error: unknown): unknown {
  const isCharged = !!openCharge?.isCurrent();
  const isLost = isUnanswered(error);
  const isKnown = error instanceof UncertainOutcomeError || isSignInRefused(readFailure(error));
  if (isKnown || (!isCharged && !isLost)) return error;

  captureError(error);
  const reason = isLost ? st.errors.networkError() : readServerError(error).message;
  const message = [reason, isCharged && st.payments.paymentErrorChargeKept()];
  const title = st.helpers.errorHelpers.generalAlertTitle();
  return new UncertainOutcomeError(title, message.filter(Boolean).join(' '), error);
}
