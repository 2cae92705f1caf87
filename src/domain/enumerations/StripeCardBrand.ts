/**
 * Card brands for Stripe; the values are all found in `PaymentMethodBrand` too, so they can be
 * assigned to it.
 */
export const StripeCardBrand = {
  Amex: 'amex',
  Diners: 'diners',
  Discover: 'discover',
  Jcb: 'jcb',
  MasterCard: 'masterCard',
  Unionpay: 'unionpay',
  Visa: 'visa',
  Unknown: 'unknown',
} as const;
export type StripeCardBrand = (typeof StripeCardBrand)[keyof typeof StripeCardBrand];
