import { useEffect, useState } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { handleActionError } from '@/app/errors/handleActionError';
import { readFailure } from '@/app/errors/readFailure';
import { Sentry } from '@/app/errors/Sentry';
import { showFailure } from '@/app/errors/showFailure';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { getStripeSetupIntent } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { authenticationSession } from '@/device/authenticationSession';
import { paymentSheet } from '@/device/paymentSheet';
import type { PaymentSheetFailure } from '@/device/paymentSheet.types';
import { MAKER } from '@/domain/constants/MAKER';
import { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import { useAction } from '@/ui/state/useAction';
import { WebColors } from '@/ui/theme/WebColors';
import { fetchAddedStripeMethod } from './fetchAddedStripeMethod';
import { getEnabledStripeMethods } from './getEnabledStripeMethods';

interface Callbacks {
  /** Called with the id of the added payment method, and waited for. */
  onSuccess?: (paymentMethodId: string) => unknown;
  onError?: (message: string) => void;
}

const { generalAlertTitle: alertTitle } = st.helpers.errorHelpers;
const SETUP_FAILED = 'Failed to setup payment sheet';

/**
 * Adds a card or an account on the card provider's own sheet, above the screen that owns this. Call it
 * in an observer: the provider's settings may arrive while the screen is open.
 */
export function useMobileStripePayment({ onSuccess, onError }: Callbacks = {}) {
  const [error, setError] = useState<string | null>(null);
  const publishableKey = PaymentFlowHelper.getStripePublishableKey();
  const accountId = PaymentFlowHelper.getStripeAccountId();
  const isOffered = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderStripePaymentSDK);

  const fail = (message = SETUP_FAILED) => {
    setError(message);
    onError?.(message);
  };

  useEffect(() => {
    // The provider's library is large, and is run only where its sheet can open.
    if (!isOffered) return;
    const start = async () => {
      if (!publishableKey) throw new Error(SETUP_FAILED);
      const returnAddress = authenticationSession.getReturnAddress('');
      await paymentSheet.start({ publishableKey, accountId, returnAddress });
      setError(null);
    };
    start().catch((cause: unknown) => fail(readFailure(cause).message));
    return () => void paymentSheet.resetCustomer().catch(() => {});
    // eslint-disable-next-line react-hooks/exhaustive-deps -- A new callback is no reason to start again.
  }, [isOffered, publishableKey, accountId]);

  const tell = ({ message, localizedMessage = message }: PaymentSheetFailure) => {
    fail(localizedMessage);
    AnalyticsHelper.track(EventName.AddPaymentError, { error: message });
    showFailure(alertTitle(), localizedMessage);
  };

  /** Tells whether the sheet can be shown. */
  const prepare = async (): Promise<boolean> => {
    const methods = getEnabledStripeMethods();
    try {
      const { clientSecret } = await getStripeSetupIntent(methods);
      const customerId = AuthenticatorHelper.userId;
      if (!clientSecret || !customerId || !publishableKey) {
        fail();
        showFailure(alertTitle(), st.errors.errorOccurred());
        return false;
      }

      const failure = await paymentSheet.prepare({
        clientSecret,
        customerId,
        merchantName: MAKER.name,
        allowsDelayedMethods: methods.includes(StripePaymentMethodType.SepaDebit),
        primaryColor: WebColors.interactivePrimary,
      });
      if (failure) tell(failure);
      return !failure;
    } catch (cause) {
      fail(readFailure(cause).message);
      handleActionError(cause);
      return false;
    }
  };

  const present = async (isPrepared: boolean): Promise<void> => {
    if (!isPrepared) return;

    const formerMethods = PaymentMethodStore.paymentMethods;
    const failure = await paymentSheet.present();
    if (failure?.code === 'Canceled') return;
    if (failure) {
      Sentry.captureException(new Error(failure.message));
      return tell(failure);
    }
    const added = await fetchAddedStripeMethod(formerMethods);
    if (added) await onSuccess?.(added.id);
  };

  // Once the screen is gone, the sheet would open above whatever the rider has gone on to.
  const { isRunning: loading, run: openPaymentSheet } = useAction(prepare, { onDone: present });

  return { error, loading, openPaymentSheet };
}
