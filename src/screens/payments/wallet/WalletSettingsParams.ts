import type { WalletSettings } from '@/domain/records/PaymentMethodType';

/** The screens that put money into the wallet. */
export interface WalletSettingsParams {
  providerConfig: WalletSettings;
}
