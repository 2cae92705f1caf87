import type { DiscountType } from '@/domain/enumerations/DiscountType';

/** `total` is the cost less the discount. */
export type Fare = { cost: number; discount: number; total: number; currency: string };

/** One discount taken off a fare. */
export type FareRedemption = { type: DiscountType; amount: number; currency: string };
