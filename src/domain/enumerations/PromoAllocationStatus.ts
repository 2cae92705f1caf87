/**
 * A promo given out stays unused until it is used, expires or is archived.
 */
export const PromoAllocationStatus = {
  Unused: 'unused',
  Expired: 'expired',
  Used: 'used',
  Archived: 'archived',
} as const;
export type PromoAllocationStatus =
  (typeof PromoAllocationStatus)[keyof typeof PromoAllocationStatus];
