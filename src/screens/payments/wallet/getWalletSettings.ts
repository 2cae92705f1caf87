import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { WalletSettings } from '@/domain/records/PaymentMethodType';

/** Nothing where the organisation offers no wallet. */
export function getWalletSettings(): WalletSettings | null {
  const provider = PaymentMethodTypeStore.walletPaymentMethodType?.paymentProvider;
  return provider?.type === PaymentProviderType.Wallet ? provider.config.clientSafe : null;
}
