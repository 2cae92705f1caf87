import { StripeCurrencyHelper } from './StripeCurrencyHelper';

export class TipValidation {
  /** Whether a tip, in minor units, is less than the payment processor takes. */
  static isAmountBelowMinimum(amount: number, currency: string): boolean {
    return amount < StripeCurrencyHelper.minimumCharge(currency);
  }
}
