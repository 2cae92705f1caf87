/** The ways in which a payment is expected to fail, or not to be made. */
export const PaymentFailureType = {
  PriceChange: 'PriceChange',
  PaymentMethodError: 'PaymentMethodError',
  HandleActionError: 'HandleActionError',
  /** An earlier try has booked another trip. */
  EarlierBooking: 'EarlierBooking',
  /** What was to be bought has left. */
  TooLate: 'TooLate',
} as const;
export type PaymentFailureType = (typeof PaymentFailureType)[keyof typeof PaymentFailureType];
