import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import type { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import type { PaymentMethodTypeStatus } from '@/domain/enumerations/PaymentMethodTypeStatus';
import type { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { StripeClientSafe } from './StripeConfiguration';
import type { TicketConfig } from './TicketConfig';

/** A way to pay that the organisation offers. */
export type PaymentMethodType = {
  id: string;
  name: string;
  description: string;
  status: PaymentMethodTypeStatus;
  availableToInterfaces: CreatedInterface[];
  /** Stands for cash and the like, which apply when the rider chooses nothing. */
  isDefault: boolean;
  purchaseButtonEnabled: boolean;
  purchaseButtonText: string;
  purchaseButtonLink: string;
  /** Null: nothing that the app charges. */
  paymentProviderId: string | null;
  paymentProvider: PaymentProvider | null;
} & (
  | { configType: typeof PaymentMethodTypeConfigType.None; config: object }
  | { configType: typeof PaymentMethodTypeConfigType.Ticket; config: TicketConfig }
);

export type PaymentProvider =
  | { type: typeof PaymentProviderType.Stripe; config: { clientSafe: StripeClientSafe } }
  | { type: typeof PaymentProviderType.Wallet; config: { clientSafe: WalletSettings } }
  | {
      type: typeof PaymentProviderType.Kavelo | typeof PaymentProviderType.Vemmo;
      config: { clientSafe: object };
    };

export type WalletSettings = {
  canTopUpFromRider: boolean;
  /** 0 or missing: no limit. The same holds for `maxBalance`. */
  minTopUp?: number;
  maxBalance?: number;
  defaultAutoTopUpTriggerAmount?: number;
};
