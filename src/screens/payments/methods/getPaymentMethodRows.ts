import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { PaymentMethodRow, RequiredProviderTypes } from './PaymentMethodRow';
import { RiderPaymentMethodHelper } from './RiderPaymentMethodHelper';
import { VirtualConnectedAccountType } from './VirtualConnectedAccountType';

/** The default way to pay, the rider's own methods, and a wallet that waits for its first top-up. */
export function getPaymentMethodRows(required?: RequiredProviderTypes): PaymentMethodRow[] {
  const { paymentMethods, defaultPaymentMethod } = PaymentMethodStore;
  const rows: PaymentMethodRow[] = [
    RiderPaymentMethodHelper.buildDefaultPaymentMethod(!defaultPaymentMethod),
    ...paymentMethods,
  ];
  const hasWallet = paymentMethods.some(({ brand }) => brand === PaymentMethodBrand.Wallet);
  if (canRidersTopUp() && !hasWallet) rows.push(WALLET_TO_COME);

  return required ? rows.filter((row) => isOfRequiredType(row, required)) : rows;
}

const WALLET_TO_COME: PaymentMethodRow = {
  id: null,
  default: false,
  connectedAccountType: ConnectedAccountType.Wallet,
  brand: PaymentMethodBrand.Wallet,
  balance: 0,
};

function canRidersTopUp(): boolean {
  const provider = PaymentMethodTypeStore.getPaymentProviderByType(PaymentProviderType.Wallet);
  return (
    provider?.type === PaymentProviderType.Wallet && provider.config.clientSafe.canTopUpFromRider
  );
}

function isOfRequiredType(row: PaymentMethodRow, required: RequiredProviderTypes): boolean {
  const { connectedAccountType, paymentMethodTypeId = '' } = row;
  if (
    connectedAccountType === VirtualConnectedAccountType.Default ||
    connectedAccountType === ConnectedAccountType.Wallet
  ) {
    return required.includes(connectedAccountType);
  }
  const type = PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId);
  return !!type?.paymentProvider && required.includes(type.paymentProvider.type);
}
