/*
 * Checks how amounts in minor units become text, how typed text becomes minor units, and how
 * currency codes are matched. Many cases pin down the edges: currencies without decimals, capital
 * letters in codes, and text that is only partly a number.
 */
import { Currency } from '@/domain/enumerations/Currency';
import { CurrencyHelper } from './CurrencyHelper';
import { StripeCurrencyHelper } from './StripeCurrencyHelper';

// In capitals, 'JPY' isn't recognised as a currency without decimals, so 1000 is divided by 100
// and reads ¥10, whereas 500 in 'jpy' stays ¥500.
test.each([
  { amount: 1050, currency: 'usd', text: '$10.50' },
  { amount: -1050, currency: 'usd', text: '-$10.50' },
  { amount: 123456789, currency: 'eur', text: '1 234 567,89 €' },
  { amount: 0, currency: 'nok', text: 'kr 0,00' },
  { amount: 500, currency: 'jpy', text: '¥500' },
  { amount: 500, currency: 'xof', text: '500F' },
  { amount: 500, currency: 'isk', text: '5 kr.' },
  { amount: 1050, currency: 'bnd', text: '$10,50' },
  { amount: 1000, currency: 'JPY', text: '¥10' },
])('$amount "$currency" reads $text', ({ amount, currency, text }) => {
  // Turns no-break spaces into plain ones so that the expected texts can be typed normally.
  expect(CurrencyHelper.format(amount, currency).replace(/\u00a0/g, ' ')).toBe(text);
});

test('no two prices of a currency with hundredths read alike', () => {
  // 1010 and 1011 are 10.10 and 10.11 where there are hundredths; a formatter that rounds to whole
  // units would show both as 10.
  const alike = Object.values(Currency).filter(
    (currency) => CurrencyHelper.format(1010, currency) === CurrencyHelper.format(1011, currency),
  );
  // Króna have no smaller coin, so their amounts are whole.
  expect(alike).toEqual([Currency.ISK]);
});

test.each([10.5, NaN, Infinity])('an amount of %p minor units is refused', (amount) => {
  expect(() => CurrencyHelper.format(amount, 'usd')).toThrow(
    'Current amount is expected to be an integer because it should always be in the base unit of the supplied currency',
  );
});

// 0.29 times 100 falls just short of 29 and has to be rounded, not cut. Reading stops at a comma,
// so '12,50' gives 12 euros, or 1200.
test.each([
  { text: '12.34', currency: 'usd', amount: 1234 },
  { text: '0.29', currency: 'usd', amount: 29 },
  { text: '12,50', currency: 'eur', amount: 1200 },
  { text: ' 7 and more', currency: 'cad', amount: 700 },
  { text: '2e3', currency: 'cad', amount: 200 },
  { text: '12.99', currency: 'jpy', amount: 12 },
  { text: '500', currency: 'isk', amount: 50000 },
  { text: '', currency: 'usd', amount: NaN },
  { text: '$5', currency: 'jpy', amount: NaN },
  { text: 'Infinity', currency: 'usd', amount: NaN },
])('"$text" typed in "$currency" is $amount', ({ text, currency, amount }) => {
  // `toBe` treats NaN as equal to itself, which the last three cases rely on.
  expect(CurrencyHelper.convertAmountToBaseValue(text, currency)).toBe(amount);
});

test('codes count in lower case only', () => {
  expect(CurrencyHelper.isCurrency('usd')).toBe(true);
  expect(CurrencyHelper.isCurrency('USD')).toBe(false);
  expect(StripeCurrencyHelper.minimumCharge('usd')).toBe(50);
  // The code in capitals isn't found, so the minimum of 50 doesn't apply.
  expect(StripeCurrencyHelper.minimumCharge('USD')).toBe(0);
});
