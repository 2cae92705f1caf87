import { readFailure } from '@/app/errors/readFailure';
import { showFailure } from '@/app/errors/showFailure';
import { toUncertainCharge } from '@/app/errors/toUncertainCharge';
import { createCharge } from '@/app/requests/charges';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { st } from '@/app/texts/st';
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentFlow } from '@/domain/enumerations/PaymentFlow';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { ErrorName } from '@/domain/errors/ErrorName';
import type { Charge } from '@/domain/records/Charge';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { StripeClientSafe } from '@/domain/records/StripeConfiguration';
import { findChargeOutcome } from './findChargeOutcome';
import { getStripeSettings } from './getStripeSettings';
import { PaymentFailureType } from './PaymentFailureType';
import { PaymentMethodStore } from './PaymentMethodStore';
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';
import { StripeConfirmIntentHelper } from './StripeConfirmIntentHelper';

export interface Price {
  /** In minor units. */
  amount: number;
  currency: string;
}

/** How an action is paid for. The action adds it to what it sends. */
export type PaymentReference = { paymentMethodId: string | null } | { chargeId: string };
export type PurchaseAction<Value> = (reference: PaymentReference) => Promise<Value>;

type PaymentFailureReason = { type: PaymentFailureType; message: string; title?: string };
export type PurchaseFailure = { success: false; reason: PaymentFailureReason };
export type PurchaseResult<Value> = { success: true; value: Value } | PurchaseFailure;

/** The one way to everything that a rider pays for with a stored method, but tickets and top-ups. */
export class PaymentFlowHelper {
  /**
   * Pays for the action and runs it. A payment that fails as payments do gives a reason to show with
   * `throwPaymentFailureReasonAlert`; any other failure is thrown, for `handleActionError`.
   *
   * Each call may charge the rider anew: `purchaseOnce` looks first at what became of an earlier try.
   * `onCharge` hears of a charge as soon as there is one, before the bank or the platform get to work.
   */
  static purchase<Value>(
    paymentMethod: Pick<PaymentMethod, 'id' | 'supportedPaymentFlows'> | null | undefined,
    { amount, currency }: Price,
    action: PurchaseAction<Value>,
    onCharge?: (chargeId: string) => void,
  ): Promise<PurchaseResult<Value>> {
    if (amount > 0 && paymentMethod?.supportedPaymentFlows?.includes(PaymentFlow.ClientHandled)) {
      const wish = { amount, currency, paymentMethodId: paymentMethod.id };
      return PaymentFlowHelper.purchaseWithClientBasedFlow(wish, action, onCharge);
    }
    return PaymentFlowHelper.purchaseWithServerBasedFlow(paymentMethod?.id ?? null, action);
  }

  /** The platform takes the money when it gets the action. */
  static purchaseWithServerBasedFlow<Value>(
    paymentMethodId: string | null,
    action: PurchaseAction<Value>,
  ): Promise<PurchaseResult<Value>> {
    return run(action, { paymentMethodId });
  }

  /** The money is taken first, so that the rider can confirm the payment with their bank. */
  static async purchaseWithClientBasedFlow<Value>(
    wish: Price & { paymentMethodId: string },
    action: PurchaseAction<Value>,
    onCharge?: (chargeId: string) => void,
  ): Promise<PurchaseResult<Value>> {
    const charge = await createCharge(wish).catch(throwChargeFailure);
    onCharge?.(charge.id);

    const isConfirmed = await PaymentFlowHelper.handleRequiresAction(charge).then(
      () => true,
      () => false,
    );
    // The bank may have agreed though its page was closed too soon, and may still be at work on what
    // the rider has confirmed.
    const { Succeeded, Failed } = ChargeStatus;
    const status = charge.status === Succeeded ? Succeeded : await findChargeOutcome(charge.id);
    const { paymentErrorPaymentMethod, paymentErrorHandleAction } = st.payments;
    if (status === Failed) {
      return failure(PaymentFailureType.PaymentMethodError, paymentErrorPaymentMethod());
    }
    if (!isConfirmed && status !== Succeeded) {
      return failure(PaymentFailureType.HandleActionError, paymentErrorHandleAction());
    }
    return PaymentFlowHelper.purchaseWithCharge(charge.id, action);
  }

  /** For a charge that is ready to pay with. */
  static purchaseWithCharge<Value>(
    chargeId: string,
    action: PurchaseAction<Value>,
  ): Promise<PurchaseResult<Value>> {
    return run(action, { chargeId });
  }

  /** Lets the rider confirm the charge with their bank, if it must be; fails when that didn't happen. */
  static async handleRequiresAction(charge: Charge): Promise<void> {
    const { actionRequired, status } = charge;
    if (status !== ChargeStatus.RequiresAction || !actionRequired) return;

    const method = PaymentMethodStore.getPaymentMethodById(charge.paymentMethodId);
    const publishableKey = PaymentFlowHelper.getStripePublishableKey();
    if (method?.connectedAccountType !== ConnectedAccountType.Stripe || !publishableKey) {
      throw new Error('Nobody can confirm this payment here');
    }

    const accountId = PaymentFlowHelper.getStripeAccountId();
    const { clientSecret } = actionRequired;
    await new StripeConfirmIntentHelper().confirmIntent(publishableKey, clientSecret, accountId);
  }

  /** `refusal` is for a platform that refuses the payment without a word. */
  static parseOrThrowError(
    error: unknown,
    refusal: string = st.payments.paymentErrorPaymentMethod(),
  ): PurchaseFailure {
    if (isOutcomeUnknown(error)) throw error;

    const { name, message } = readFailure(error);
    switch (name) {
      case ErrorName.InsufficientChargeError:
        return failure(PaymentFailureType.PriceChange, st.payments.paymentErrorPriceChange());
      case ErrorName.PaymentMethodError:
        return failure(PaymentFailureType.PaymentMethodError, message || refusal);
      default:
        throw error;
    }
  }

  static getStripeConfig(): StripeClientSafe | null {
    const provider = PaymentMethodTypeStore.getPaymentProviderByType(PaymentProviderType.Stripe);
    return provider?.type === PaymentProviderType.Stripe ? provider.config.clientSafe : null;
  }

  static getStripePublishableKey(): string | null {
    return getStripeSettings(PaymentFlowHelper.getStripeConfig()).publishableKey;
  }

  static getStripeAccountId(): string | null {
    return getStripeSettings(PaymentFlowHelper.getStripeConfig()).accountId;
  }

  static throwPaymentFailureReasonAlert({ title, message }: PaymentFailureReason): void {
    PaymentFlowHelper.throwAlert(title ?? st.payments.paymentErrorTitle(), message);
  }

  static throwAlert(title: string, message: string): void {
    showFailure(title, message);
  }
}

async function run<Value>(
  action: PurchaseAction<Value>,
  reference: PaymentReference,
): Promise<PurchaseResult<Value>> {
  try {
    return { success: true, value: await action(reference) };
  } catch (error) {
    // Nobody may say that nothing was charged when the money was taken beforehand.
    const isCharged = 'chargeId' in reference;
    return PaymentFlowHelper.parseOrThrowError(
      error,
      isCharged ? st.payments.paymentErrorChargeUnknown() : undefined,
    );
  }
}

const failure = (type: PaymentFailureType, message: string): PurchaseFailure => ({
  success: false,
  reason: { type, message },
});

function throwChargeFailure(error: unknown): never {
  throw isOutcomeUnknown(error) ? toUncertainCharge(error) : error;
}
