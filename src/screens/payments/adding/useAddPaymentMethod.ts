import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { AddPaymentMethodParams } from './AddPaymentMethod';
import { useMobileStripePayment } from './useMobileStripePayment';
import { showSetDefaultPaymentMethodModal } from '../methods/showSetDefaultPaymentMethodModal';

interface Options extends Pick<AddPaymentMethodParams, 'paymentMethodTypeRequired'> {
  handleNavigateAddPaymentMethod: (params: AddPaymentMethodParams) => void;
  /** Called once the rider has answered whether the new method becomes their default. */
  onAdded?: (paymentMethodId: string) => unknown;
}

/** Adds a payment method: on the card provider's sheet when nothing else can be added, else on a screen. */
export function useAddPaymentMethod({
  paymentMethodTypeRequired,
  handleNavigateAddPaymentMethod,
  onAdded,
}: Options) {
  const { loading, openPaymentSheet } = useMobileStripePayment({
    onSuccess: (paymentMethodId) => showSetDefaultPaymentMethodModal(paymentMethodId, onAdded),
  });

  const handleAddPaymentMethod = () => {
    const [provider, ...others] = PaymentMethodTypeStore.getAllPaymentProvidersType();
    const isStripeAlone = provider === PaymentProviderType.Stripe && others.length === 0;
    const hasSheet = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderStripePaymentSDK);
    if (isStripeAlone && hasSheet && !loading) return void openPaymentSheet();

    // The screen asks about the default itself.
    handleNavigateAddPaymentMethod({
      paymentMethodTypeRequired,
      onPaymentMethodSuccessfullyAdded: onAdded,
    });
  };

  return { handleAddPaymentMethod, isPaymentSheetLoading: loading };
}
