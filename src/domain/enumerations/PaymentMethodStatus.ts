/**
 * A payment method in use is called valid here, not active.
 */
export const PaymentMethodStatus = {
  Valid: 'valid',
  Archived: 'archived',
} as const;
export type PaymentMethodStatus = (typeof PaymentMethodStatus)[keyof typeof PaymentMethodStatus];
