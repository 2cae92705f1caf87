/**
 * How a promo was given out; a referral has a giving and a getting side.
 */
export const PromoAllocationType = {
  Promo: 'promo',
  ReferralGive: 'referralGive',
  ReferralGet: 'referralGet',
} as const;
export type PromoAllocationType = (typeof PromoAllocationType)[keyof typeof PromoAllocationType];
