import type { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import type { PaymentFlow } from '@/domain/enumerations/PaymentFlow';
import type { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import type { PaymentMethodStatus } from '@/domain/enumerations/PaymentMethodStatus';
import type { WalletAutoTopUp } from './WalletAutoTopUp';

export type PaymentMethod = {
  id: string;
  /** True for one of the rider's methods at most. */
  default: boolean;
  connectedAccountType: ConnectedAccountType;
  brand: PaymentMethodBrand;
  paymentMethodTypeId: string;
  last4Digits?: string;
  expiryMonth?: number;
  expiryYear?: number;
  supportedPaymentFlows: PaymentFlow[];
  status: PaymentMethodStatus;
  createdAt: number;
  /** Only a wallet has a balance, and a top-up. */
  balance?: number;
  walletAutoTopUp?: WalletAutoTopUp | null;
  /** Number of a Kavelo card. */
  externalId?: string;
};
