import { DiscountType } from '@/domain/enumerations/DiscountType';
import type { Fare, FareRedemption } from '@/domain/records/Fare';

/** Whatever carries a fare: an estimate, a ride. */
export type FareTarget = { fare: Fare; fareRedemptions: readonly FareRedemption[] };

export class FareSemantics {
  static requiresPayment({ fare }: Pick<FareTarget, 'fare'>): boolean {
    return fare.total > 0;
  }

  static hasDiscount({ fare }: Pick<FareTarget, 'fare'>): boolean {
    return fare.total < fare.cost;
  }

  static isFreeBeforeDiscounts({ fare }: Pick<FareTarget, 'fare'>): boolean {
    return fare.cost === 0;
  }

  static usesPromo({ type }: Pick<FareRedemption, 'type'>): boolean {
    return type === DiscountType.Promo;
  }
}
