import { st } from '@/app/texts/st';
import type { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';

/** Names among the ways to pay for a ride. The list of the rider's own methods has shorter ones. */
export const paymentMethodBrandNameMap: Readonly<Record<PaymentMethodBrand, string>> = {
  amex: 'American Express',
  discover: 'Discover',
  jcb: 'JCB',
  masterCard: 'Mastercard',
  visa: 'Visa',
  sepa: 'SEPA',
  get kavelo() {
    return st.screens.addPaymentMethod.kavelo();
  },
  vemmo: 'Vemmo',
  unionpay: 'UnionPay',
  diners: 'Diners Club',
  wallet: 'Wallet',
  unknown: 'Unknown',
};
