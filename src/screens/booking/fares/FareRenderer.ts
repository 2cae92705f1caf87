import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FareSemantics, type FareTarget } from '@/domain/rules/FareSemantics';

const texts = st.helpers.payment;

export class FareRenderer {
  static renderPriceAmount({ fare }: Pick<FareTarget, 'fare'>): string {
    return CurrencyHelper.format(fare.total, fare.currency);
  }

  static renderZeroFare(target: FareTarget): string {
    return FareRenderer.isFree(target) ? texts.free() : texts.noCharge();
  }

  /** A ride that a fare pass pays for isn't free: the rider has bought the pass. */
  static isFree(target: FareTarget): boolean {
    return (
      FareSemantics.isFreeBeforeDiscounts(target) ||
      (!FareSemantics.requiresPayment(target) &&
        target.fareRedemptions.every(FareSemantics.usesPromo))
    );
  }
}
