import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { captureError } from '@/app/errors/captureError';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { PaymentFailureType } from './PaymentFailureType';
import {
  PaymentFlowHelper,
  type Price,
  type PurchaseAction,
  type PurchaseFailure,
  type PurchaseResult,
} from './PaymentFlowHelper';

/** A charge that was taken for something which the rider then didn't get, as far as anybody knows. */
let openCharge: { chargeId: string; purpose: object; isCurrent: () => boolean } | null = null;

/**
 * Pays for an action and runs it, unless `findDone` finds that an earlier try got through although no
 * answer came. A charge that an earlier try left unused pays for this one.
 */
export async function purchaseOnce<Value>(
  paymentMethod: PaymentMethod | null | undefined,
  price: Price,
  findDone: () => Promise<Value | null>,
  action: PurchaseAction<Value>,
): Promise<PurchaseResult<Value>> {
  const isCurrent = AuthenticatorHelper.beginSession();
  const purpose = { ...price, paymentMethodId: paymentMethod?.id };

  const run: PurchaseAction<Value> = (reference) => {
    if ('chargeId' in reference) openCharge = { ...reference, purpose, isCurrent };
    return action(reference);
  };

  const purchase = async (): Promise<PurchaseResult<Value>> => {
    const done = await findDone();
    if (done) return { success: true, value: done };

    if (openCharge?.isCurrent() && isSameAnswer(openCharge.purpose, purpose)) {
      const result = await PaymentFlowHelper.purchaseWithCharge(openCharge.chargeId, run);
      const isSpent =
        !result.success && result.reason.type === PaymentFailureType.PaymentMethodError;
      if (!isSpent) return result;

      // The platform has given the money back, or has just used it for what it was meant for: only
      // another look tells.
      openCharge = null;
      return purchase();
    }
    return PaymentFlowHelper.purchase(paymentMethod, price, run);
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

/** The charge was too small for the new price, and nothing will use it. */
const tellOldCharge = ({ reason }: PurchaseFailure): PurchaseFailure => ({
  success: false,
  reason: {
    ...reason,
    message: `${reason.message} ${st.payments.paymentErrorOldPriceCharged()}`,
  },
});

/** Whoever has paid for what they didn't get must know it. */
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
