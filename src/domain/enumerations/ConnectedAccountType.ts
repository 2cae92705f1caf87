/**
 * Kinds of connected account, told apart by these string values.
 */
export const ConnectedAccountType = {
  Stripe: 'stripe',
  Kavelo: 'kavelo',
  Vemmo: 'vemmo',
  Wallet: 'wallet',
} as const;
export type ConnectedAccountType = (typeof ConnectedAccountType)[keyof typeof ConnectedAccountType];
