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
import { type ChargePurpose, type OpenCharge, OpenChargeStore } from './OpenChargeStore';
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
  /** The estimates at which the action books its rides. */
  estimateIds?: readonly string[];
  /**
   * What an earlier try got after all, although no answer came. `open` is the charge that it left
   * behind, if it did: the app may have been closed since then.
   */
  findDone: (open: OpenCharge | undefined) => Promise<Value | null>;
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
      if (result.success || isRefused(result)) OpenChargeStore.forget(findOpen()?.id);
      return findOpen() ? tellOldCharge(result) : result;
    } catch (error) {
      throw explain(error, isCurrent() && !!findOpen());
    }
  });
}

async function run<Value>(
  { paymentMethod, price, estimateIds = [], findDone, action }: Purchase<Value>,
  purpose: ChargePurpose,
  isCurrent: () => boolean,
): Promise<PurchaseResult<Value>> {
  const demandSession = () => {
    if (!isCurrent()) throw new Error('The rider has signed out');
  };
  const buy: PurchaseAction<Value> = async (reference) => {
    demandSession();
    return action(reference);
  };

  const open = OpenChargeStore.find(purpose);
  const done = await findDone(open);
  if (done) return { success: true, value: done };

  if (open && (await isPaid(open.id))) {
    OpenChargeStore.keep({ ...open, estimateIds: [...open.estimateIds, ...estimateIds] });
    const result = await PaymentFlowHelper.purchaseWithCharge(open.id, buy);
    if (!isRefused(result)) return result;

    // The platform has given the money back, or has just used it for what it was meant for: only
    // another look tells.
    const late = await findDone(open);
    if (late) return { success: true, value: late };
  }
  demandSession();
  if (open) OpenChargeStore.forget(open.id);
  return PaymentFlowHelper.purchase(paymentMethod, price, buy, (id) =>
    OpenChargeStore.keep({ ...purpose, id, estimateIds }),
  );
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
