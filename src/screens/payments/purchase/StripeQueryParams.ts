/** Marks of the addresses on which the confirmation of a payment ends. */
export const StripeQueryParams = {
  Success: 'stripe_confirm=success',
  Cancel: 'stripe_confirm=cancel',
} as const;
