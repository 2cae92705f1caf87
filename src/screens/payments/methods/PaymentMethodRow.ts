import type { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import type { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import type { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { VirtualConnectedAccountType } from './VirtualConnectedAccountType';

/** What a list of payment methods shows: one of the rider's own, or a row that stands for none. */
export interface PaymentMethodRow {
  /** Null in a row that stands for none. */
  id: string | null;
  default: boolean;
  connectedAccountType: ConnectedAccountType | VirtualConnectedAccountType;
  brand: PaymentMethodRowBrand;
  paymentMethodTypeId?: string;
  last4Digits?: string;
  /** Only a wallet has one. */
  balance?: number;
}

export type PaymentMethodRowBrand = PaymentMethodBrand | VirtualConnectedAccountType;

/** Limits a list to some kinds; "default" is the row of the default way to pay. */
export type RequiredProviderTypes = readonly (PaymentProviderType | VirtualConnectedAccountType)[];
