import { readAmount } from './readAmount';
import { validateAutoLoad } from './validateAutoLoad';
import { validateTopUp } from './validateTopUp';

test.each([
  { typed: '12,5', currency: 'eur', text: '12,5', amount: 1250 },
  { typed: '12.', currency: 'eur', text: '12.', amount: 1200 },
  { typed: '.5', currency: 'eur', text: '.5', amount: 50 },
  { typed: '500', currency: 'jpy', text: '500', amount: 500 },
  { typed: '', currency: 'usd', text: '', amount: 0 },
  { typed: '.', currency: 'usd', text: '.', amount: 0 },
  // What is shown after the cleaning is what is charged.
  { typed: ' $1a5.00', currency: 'usd', text: '15.00', amount: 1500 },
  { typed: 'abc', currency: 'usd', text: '', amount: 0 },
])('"$typed" in $currency shows as "$text" and is $amount', ({ typed, currency, ...read }) => {
  expect(readAmount(typed, currency)).toEqual(read);
});

test.each([
  { typed: '12.345', currency: 'usd' },
  { typed: '12.3.4', currency: 'usd' },
  { typed: '1,2.3', currency: 'usd' },
  { typed: '1,000', currency: 'usd' },
  { typed: '12.5', currency: 'jpy' },
])('"$typed" is no amount in $currency', ({ typed, currency }) => {
  expect(readAmount(typed, currency)).toBeNull();
});

const above = (min: string) => `This field must be greater than ${min}`;
const below = (max: string) => `This field must be less than ${max}`;

test.each([
  { amount: 0, topUp: above('$0.01') },
  { amount: 499, minTopUp: 500, topUp: above('$5.00') },
  { amount: 500, minTopUp: 500 },
  { amount: 1000, maxBalance: 5000 },
  { amount: 1001, maxBalance: 5000, topUp: below('$10.00') },
  { amount: 99_999, maxBalance: 0 },
])('a top-up of $amount to a balance of 4000: $topUp', ({ topUp, ...input }) => {
  const rest = { balance: 4000, currency: 'usd', paymentMethodId: 'card' };
  expect(validateTopUp({ ...rest, ...input })).toEqual(topUp ? { topUp } : {});
  expect(validateTopUp({ ...rest, ...input, paymentMethodId: null })).toEqual({
    ...(topUp && { topUp }),
    paymentMethod: 'This field is required',
  });
});

test.each([
  { amount: 1000, trigger: 0, errors: { trigger: above('$0.01') } },
  { amount: 1000, trigger: 5000, errors: { trigger: below('$50.00'), topup: below('$0.00') } },
  { amount: 999, trigger: 4999, errors: { topup: above('$10.00') } },
  { amount: 3000, trigger: 2000, errors: {} },
  { amount: 3001, trigger: 2000, errors: { topup: below('$30.00') } },
])('an automatic top-up of $amount at $trigger: $errors', ({ amount, trigger, errors }) => {
  expect(validateAutoLoad(amount, trigger, true, 'card', 1000, 5000, 'usd')).toEqual(errors);
  expect(validateAutoLoad(amount, trigger, false, null, 1000, 5000, 'usd')).toEqual({
    ...errors,
    agree: 'Agreement is required',
    paymentMethod: 'This field is required',
  });
});
