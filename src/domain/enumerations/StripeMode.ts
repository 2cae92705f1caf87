/**
 * Mode of Stripe; test mode moves no real money, live mode does.
 */
export const StripeMode = {
  Test: 'test',
  Live: 'live',
} as const;
export type StripeMode = (typeof StripeMode)[keyof typeof StripeMode];
