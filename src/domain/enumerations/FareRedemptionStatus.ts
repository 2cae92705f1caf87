/**
 * A fare redemption waits as pending, then counts as a success or as cancelled.
 */
export const FareRedemptionStatus = {
  Pending: 'pending',
  Success: 'success',
  Cancelled: 'cancelled',
} as const;
export type FareRedemptionStatus = (typeof FareRedemptionStatus)[keyof typeof FareRedemptionStatus];
