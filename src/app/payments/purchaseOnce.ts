import AsyncLock from 'async-lock';
import { captureError } from '@/app/errors/captureError';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { findChargeOutcome } from './findChargeOutcome';
import { type ChargePurpose, OpenChargeStore } from './OpenChargeStore';
import { PaymentFailureType } from './PaymentFailureType';
import {
  PaymentFlowHelper,
  type Price,
  type PurchaseAction,
  type PurchaseResult,
} from './PaymentFlowHelper';

interface Purchase<Value> {
  kind: ChargePurpose['kind'];
  paymentMethod: PaymentMethod | null | undefined;
  price: Price;
  /**
   * What earlier tries got after all, although no answer came, whatever was to pay for them: the
   * result of this purchase, or null. It forgets the open charges that it finds used. Fails as long
   * as nobody knows.
   */
  findDone: () => Promise<PurchaseResult<Value> | null>;
  action: PurchaseAction<Value>;
}

/** Of two purchases for which the same open charge could pay, the second one waits. */
const lock = new AsyncLock();

/**
 * Pays for an action and runs it, unless an earlier try got through. A charge that an earlier try left
 * unused pays for this one.
 */
export function purchaseOnce<Value>(purchase: Purchase<Value>): Promise<PurchaseResult<Value>> {
  const { kind, paymentMethod, price } = purchase;
  const riderId = AuthenticatorHelper.userId;
  const purpose = { riderId, kind, ...price, paymentMethodId: paymentMethod?.id };
  const findOpen = () => OpenChargeStore.find(purpose);
  const isCurrent = AuthenticatorHelper.beginSession();

  return lock.acquire(JSON.stringify(purpose), async () => {
    try {
      const result = await run(purchase, purpose, isCurrent);
      return findOpen() ? tellOldCharge(result) : result;
    } catch (error) {
      throw explain(error, isCurrent() && !!findOpen());
    }
  });
}

async function run<Value>(
  { paymentMethod, price, findDone, action }: Purchase<Value>,
  purpose: ChargePurpose,
  isCurrent: () => boolean,
): Promise<PurchaseResult<Value>> {
  const demandSession = () => {
    if (!isCurrent()) throw new Error('The rider has signed out');
  };
  const buy: PurchaseAction<Value> = async (reference) => {
    demandSession();
    const value = await action(reference);
    if ('chargeId' in reference) OpenChargeStore.forget(reference.chargeId);
    return value;
  };

  const done = await findDone();
  if (done) return done;

  const open = OpenChargeStore.find(purpose);
  if (open && (await isPaid(open.id))) {
    const result = await PaymentFlowHelper.purchaseWithCharge(open.id, buy);
    if (!isRefused(result)) return result;

    // The platform has given the money back, or has just used it for what it was meant for: only
    // another look tells.
    const late = await findDone();
    if (late) return late;
  }
  demandSession();
  OpenChargeStore.forget(open?.id);
  const result = await PaymentFlowHelper.purchase(paymentMethod, price, buy, (id) =>
    OpenChargeStore.keep({ ...purpose, id }),
  );
  if (isRefused(result)) OpenChargeStore.forget(OpenChargeStore.find(purpose)?.id);
  return result;
}

/** A charge that was refused never buys anything. */
const isRefused = (result: PurchaseResult<unknown>): boolean =>
  !result.success && result.reason.type === PaymentFailureType.PaymentMethodError;

/** Fails as long as nobody knows. */
async function isPaid(chargeId: string): Promise<boolean> {
  try {
    return (await findChargeOutcome(chargeId)) === ChargeStatus.Succeeded;
  } catch (error) {
    if (readFailure(error).status === 404) return false;
    throw error;
  }
}

/** The charge was too small for the new price. It stays for a try at the old one. */
function tellOldCharge<Value>(result: PurchaseResult<Value>): PurchaseResult<Value> {
  if (result.success || result.reason.type !== PaymentFailureType.PriceChange) return result;
  const message = `${result.reason.message} ${st.payments.paymentErrorOldPriceCharged()}`;
  return { success: false, reason: { ...result.reason, message } };
}

/** Whoever has paid for what they didn't get must know it. */
function explain(error: unknown, isCharged: boolean): unknown {
  const isLost = isUnanswered(error);
  const isKnown = error instanceof UncertainOutcomeError || isSignInRefused(readFailure(error));
  if (isKnown || (!isCharged && !isLost)) return error;

  captureError(error);
  const reason = isLost ? st.errors.networkError() : readServerError(error).message;
  const message = [reason, isCharged && st.payments.paymentErrorChargeKept()];
  const title = st.helpers.errorHelpers.generalAlertTitle();
  return new UncertainOutcomeError(title, message.filter(Boolean).join(' '), error);
}
