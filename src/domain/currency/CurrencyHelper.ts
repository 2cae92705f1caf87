import currencyFormatter from 'currency-formatter';
import { Currency } from '@/domain/enumerations/Currency';
import { StripeCurrencyHelper } from './StripeCurrencyHelper';

/**
 * Amounts are whole minor units beside a lower-case code. Every currency with a minor unit counts
 * hundredths. A text depends on the currency alone, never on the device's language.
 */
export class CurrencyHelper {
  static format(amount: number, currency: string): string {
    if (!Number.isInteger(amount)) {
      throw new Error(
        'Current amount is expected to be an integer because it should always be in the base unit of the supplied currency',
      );
    }
    return CurrencyHelper.localizeAmount(
      CurrencyHelper.normalizeAmount(amount, currency),
      currency,
    );
  }

  /** Minor to major units: 1050 is 10.5 in "usd". */
  static normalizeAmount(amount: number, currency: string): number {
    return StripeCurrencyHelper.isZeroDecimal(currency) ? amount : amount / 100;
  }

  /** The text of an amount in major units. */
  static localizeAmount(amount: number, currency: string): string {
    return currencyFormatter.format(amount, {
      code: currency.toUpperCase(),
      precision: getDecimalPlaces(currency),
    });
  }

  static getCurrencySymbol(currency: string): string {
    return currencyFormatter.findCurrency(currency.toUpperCase())?.symbol ?? '';
  }

  /** What a rider typed, in minor units; not a number when the text doesn't begin with one. */
  static convertAmountToBaseValue(text: string, currency: string): number {
    // Left to parseFloat, "2e3" would be two thousand.
    const [number = ''] = /^\s*[+-]?\d*\.?\d*/.exec(text) ?? [];
    return StripeCurrencyHelper.isZeroDecimal(currency)
      ? parseInt(number, 10)
      : Math.round(parseFloat(number) * 100);
  }

  static isCurrency(value: unknown): value is Currency {
    return currencies.has(value);
  }
}

const currencies = new Set<unknown>(Object.values(Currency));

// The formatter would round these to whole units and so show another price than is charged.
const currenciesCutShort = new Set<string>([
  Currency.BDT,
  Currency.BND,
  Currency.BTN,
  Currency.IDR,
  Currency.KHR,
  Currency.KPW,
  Currency.LAK,
  Currency.LKR,
  Currency.MVR,
  Currency.MZN,
  Currency.TMT,
]);

/** Undefined: as many as the formatter gives the currency. */
const getDecimalPlaces = (currency: string): number | undefined => {
  if (StripeCurrencyHelper.isZeroDecimal(currency)) return 0;
  return currenciesCutShort.has(currency) ? 2 : undefined;
};
