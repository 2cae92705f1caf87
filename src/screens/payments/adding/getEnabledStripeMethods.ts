import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';

/** What riders may add with the card provider: cards, unless the organisation says otherwise. */
export function getEnabledStripeMethods(): StripePaymentMethodType[] {
  const enabled = PaymentMethodTypeStore.getAllPaymentProvidersByType().flatMap((provider) =>
    provider.type === PaymentProviderType.Stripe
      ? (provider.config.clientSafe.enabledMethods ?? [])
      : [],
  );
  return enabled.length > 0 ? enabled : [StripePaymentMethodType.Card];
}
