/**
 * Service that handles a payment; three of these strings are also found in `PaymentMethodBrand`.
 */
export const PaymentProviderType = {
  Stripe: 'stripe',
  Kavelo: 'kavelo',
  Vemmo: 'vemmo',
  Wallet: 'wallet',
} as const;
export type PaymentProviderType = (typeof PaymentProviderType)[keyof typeof PaymentProviderType];
