/**
 * Card or SEPA debit; Stripe's own API writes the latter `sepa_debit`.
 */
export const StripePaymentMethodType = {
  Card: 'card',
  SepaDebit: 'sepaDebit',
} as const;
export type StripePaymentMethodType =
  (typeof StripePaymentMethodType)[keyof typeof StripePaymentMethodType];
