import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { Currency } from '@/domain/enumerations/Currency';

/** Currencies whose tips are whole. Amounts in króna count hundredths all the same. */
const WHOLE: readonly string[] = [Currency.ISK, Currency.JPY];

/** Whether the field takes a text: with one separator at most, a comma or a point. */
export function isTipText(text: string, currency: string): boolean {
  const separators = text.match(/[.,]/g)?.length ?? 0;
  return separators <= (WHOLE.includes(currency) ? 0 : 1);
}

/** The amount in minor units; null when the text has no number. */
export function readTip(text: string, currency: string): number | null {
  const amount = CurrencyHelper.convertAmountToBaseValue(text.replace(',', '.'), currency);
  return Number.isNaN(amount) ? null : amount;
}
