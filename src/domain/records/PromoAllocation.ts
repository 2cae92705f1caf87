import type { PromoAllocationStatus } from '@/domain/enumerations/PromoAllocationStatus';

export type PromoAllocation = {
  id: string;
  status: PromoAllocationStatus;
  expiryTs: number;
  /** Empty for a referral. */
  promoDescription: string;
  maxAmount: number;
  amountRedeemed: number;
  currency: string;
  limitRides: number | null;
  usesRedeemed: number;
};
