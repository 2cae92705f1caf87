import AsyncLock from 'async-lock';
import { OFFER_LIFETIME } from '@/app/booking/offerAge';
import { captureError } from '@/app/errors/captureError';
import { isRefusal } from '@/app/errors/isRefusal';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { Time } from '@/domain/time/Time';
import { HOUR } from '@/domain/time/units';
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
      return letGoTooSmall(result, findOpen());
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
    const result = await PaymentFlowHelper.purchaseWithCharge(open.id, buy).catch(
      (error: unknown) => {
        throw letGoOld(error, open);
      },
    );
    if (!isRefused(result)) return result;

    // The platform has given the money back, or has just used it for what it was meant for: only
    // another look tells.
    const late = await findDone();
    if (late) return late;
  }
  demandSession();
  OpenChargeStore.forget(open?.id);
  const result = await PaymentFlowHelper.purchase(paymentMethod, price, buy, (id) =>
    OpenChargeStore.keep({ ...purpose, id, takenTs: Time.getNowTs() }),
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

/**
 * The charge was too small for the new price. While the old offer can still be pressed, the next press
 * uses the charge again, or each would take the money anew. Kept for longer, it would be tried first and
 * refused for ever: the agency gives the money back.
 */
function letGoTooSmall<Value>(
  result: PurchaseResult<Value>,
  charge: OpenCharge | undefined,
): PurchaseResult<Value> {
  if (!charge || result.success || result.reason.type !== PaymentFailureType.PriceChange) {
    return result;
  }
  if (charge.takenTs < Time.getNowTs() - OFFER_LIFETIME) OpenChargeStore.forget(charge.id);
  const message = `${result.reason.message} ${st.payments.paymentErrorOldPriceCharged()}`;
  return { success: false, reason: { ...result.reason, message } };
}

/** After an hour, the agency may also have given back a charge that is refused for another reason. */
function letGoOld(error: unknown, charge: OpenCharge): unknown {
  const isOld = charge.takenTs < Time.getNowTs() - HOUR;
  if (!isOld || !isRefusal(error) || isSignInRefused(readFailure(error))) return error;
  OpenChargeStore.forget(charge.id);
  return toUncertain(
    error,
    readServerError(error).message,
    st.payments.paymentErrorChargeUnknown(),
  );
}

/** A rider who has paid for what they didn't get must know it. */
function explain(error: unknown, isCharged: boolean): unknown {
  const isLost = isUnanswered(error);
  const isKnown = error instanceof UncertainOutcomeError || isSignInRefused(readFailure(error));
  if (isKnown || (!isCharged && !isLost)) return error;

  const reason = isLost ? st.errors.networkError() : readServerError(error).message;
  return toUncertain(error, reason, isCharged && st.payments.paymentErrorChargeKept());
}

function toUncertain(error: unknown, ...sentences: (string | false | undefined)[]): Error {
  captureError(error);
  const title = st.helpers.errorHelpers.generalAlertTitle();
  return new UncertainOutcomeError(title, sentences.filter(Boolean).join(' '), error);
}
