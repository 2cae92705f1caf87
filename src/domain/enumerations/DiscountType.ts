/**
 * Kinds of discount; the time-based and stored-value strings are spelled as in `FarePassType`.
 */
export const DiscountType = {
  Promo: 'promo',
  TimeBased: 'timeBased',
  StoredValue: 'storedValue',
} as const;
export type DiscountType = (typeof DiscountType)[keyof typeof DiscountType];
