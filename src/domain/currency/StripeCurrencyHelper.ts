/*
 * Answers what the payment processor accepts: which currencies, from what amount, and whether
 * amounts have hundredths. The answers come from fixed tables below the class, which its methods
 * read only when called. CurrencyHelper relies on the zero-decimal table for both showing and
 * parsing amounts, and TipValidation on the minimum charges.
 */
import { Currency } from '@/domain/enumerations/Currency';

/** What the payment processor takes. Codes are compared as they are, in lower case. */
export class StripeCurrencyHelper {
  /**
   * Also false for a code that Currency doesn't contain, or one in capitals.
   */
  static isSupported(currency: string): boolean {
    return supportedCurrencies.has(currency);
  }

  /** In minor units; 0 where the processor sets no limit. */
  static minimumCharge(currency: string): number {
    return minimumCharges.get(currency) ?? 0;
  }

  static isZeroDecimal(currency: string): boolean {
    return zeroDecimalCurrencies.has(currency);
  }
}

/**
 * Must stay above the set that follows, which filters by this list as soon as the module loads.
 */
const unsupportedCurrencies: Currency[] = [
  Currency.BHD,
  Currency.BTC,
  Currency.BTN,
  Currency.BYR,
  Currency.CUC,
  Currency.CUP,
  Currency.ERN,
  Currency.GHS,
  Currency.IQD,
  Currency.IRR,
  Currency.JOD,
  Currency.KPW,
  Currency.KWD,
  Currency.LYD,
  Currency.MTL,
  Currency.OMR,
  Currency.SDD,
  Currency.SDG,
  Currency.SVC,
  Currency.SYP,
  Currency.TMT,
  Currency.TND,
  Currency.TVD,
  Currency.VEB,
  Currency.VEF,
  Currency.WON,
  Currency.XBT,
];

/**
 * A currency added to the enumeration counts as supported unless it is listed above.
 */
const supportedCurrencies = new Set<string>(
  Object.values(Currency).filter((currency) => !unsupportedCurrencies.includes(currency)),
);

/**
 * The unit depends on the currency: 50 is half a dollar in USD but fifty yen in JPY, which has no
 * hundredths.
 */
const minimumCharges = new Map<string, number>([
  [Currency.AED, 200],
  [Currency.AUD, 50],
  [Currency.BGN, 100],
  [Currency.BRL, 50],
  [Currency.CAD, 50],
  [Currency.CHF, 50],
  [Currency.CZK, 1500],
  [Currency.DKK, 250],
  [Currency.EUR, 50],
  [Currency.GBP, 30],
  [Currency.HKD, 400],
  [Currency.HUF, 17500],
  [Currency.INR, 50],
  [Currency.JPY, 50],
  [Currency.MXN, 1000],
  [Currency.MYR, 200],
  [Currency.NOK, 300],
  [Currency.NZD, 50],
  [Currency.PLN, 200],
  [Currency.RON, 200],
  [Currency.SEK, 300],
  [Currency.SGD, 50],
  [Currency.USD, 50],
]);

/**
 * Membership changes amounts a hundredfold: 500 is 500 yen, but 5 dollars.
 */
const zeroDecimalCurrencies = new Set<string>([
  Currency.BIF,
  Currency.CLP,
  Currency.DJF,
  Currency.GNF,
  Currency.JPY,
  Currency.KMF,
  Currency.KRW,
  Currency.MGA,
  Currency.PYG,
  Currency.RWF,
  Currency.UGX,
  Currency.VND,
  Currency.VUV,
  Currency.XAF,
  Currency.XOF,
  Currency.XPF,
]);
