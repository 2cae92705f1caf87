/**
 * How a Stripe account is linked: set up by hand, or through Connect.
 */
export const StripeConnectionType = {
  Manual: 'manual',
  Connect: 'connect',
} as const;
export type StripeConnectionType = (typeof StripeConnectionType)[keyof typeof StripeConnectionType];
