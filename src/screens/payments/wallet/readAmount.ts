import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { StripeCurrencyHelper } from '@/domain/currency/StripeCurrencyHelper';

/**
 * Reads what a rider typed or pasted as an amount of money: the text to show, and what it is worth
 * in minor units. Nothing for a text that can't be one.
 */
export function readAmount(
  typed: string,
  currency: string,
): { text: string; amount: number } | null {
  const text = typed.replace(/[^\d.,]/g, '');
  const isAmount = StripeCurrencyHelper.isZeroDecimal(currency)
    ? /^\d*$/.test(text)
    : /^\d*([.,]\d{0,2})?$/.test(text);
  if (!isAmount) return null;

  // Without a digit there is no number.
  const amount = CurrencyHelper.convertAmountToBaseValue(text.replace(',', '.'), currency) || 0;
  return { text, amount };
}
