/**
 * Brands of payment method. Card networks stand beside other means such as SEPA and the wallet,
 * and `Unknown` is there for the rest.
 */
export const PaymentMethodBrand = {
  Amex: 'amex',
  Discover: 'discover',
  Jcb: 'jcb',
  MasterCard: 'masterCard',
  Visa: 'visa',
  Sepa: 'sepa',
  Kavelo: 'kavelo',
  Vemmo: 'vemmo',
  Unionpay: 'unionpay',
  Diners: 'diners',
  Wallet: 'wallet',
  Unknown: 'unknown',
} as const;
export type PaymentMethodBrand = (typeof PaymentMethodBrand)[keyof typeof PaymentMethodBrand];
