/** The ways in which a payment is expected to fail. */
export const PaymentFailureType = {
  PriceChange: 'PriceChange',
  PaymentMethodError: 'PaymentMethodError',
  HandleActionError: 'HandleActionError',
} as const;
export type PaymentFailureType = (typeof PaymentFailureType)[keyof typeof PaymentFailureType];
