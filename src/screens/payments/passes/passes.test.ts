/*
 * Checks the foot of the card, the name and what is left of a pass, all at one frozen moment. The
 * expected texts show 20:30 UTC as 8:30 PM, so they hold only where dates are formatted in UTC and
 * in US English.
 */
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { getFarePassFooterDetails } from './getFarePassFooterDetails';
import { getFarePassName } from './getFarePassName';
import {
  findBalancePercentRemaining,
  findTimePercentRemaining,
  getTimeRemaining,
} from './remainingOfPass';

const DAY = 86_400;
/**
 * Months count from 0 in `Date.UTC`, so 2 is March. The division turns milliseconds into the
 * seconds that the allocations use.
 */
const NOW = Date.UTC(2025, 2, 4, 20, 30) / 1000;
// The tables below are built before this hook runs, so they have to use `NOW` and can't rely on
// the clock.
beforeAll(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterAll(() => jest.useRealTimers());

const credit = { type: 'storedValue', amount: 5000, currency: 'usd' } as FarePass;
const week = { type: 'timeBased' } as FarePass;
const month = { type: 'calendarBased', name: 'Monthly Pass' } as FarePass;

// Text and icon are null together where no foot is expected. The two month rows with a start
// differ by one second: at `NOW + 1` the pass has yet to start, at `NOW` it shows its expiry.
test.each<[FarePass, Partial<FarePassAllocation>, string | null, string | null]>([
  [credit, { status: 'active', amountRedeemed: 1250 }, 'Balance: $37.50 left', 'circle-check'],
  [credit, { status: 'depleted', amountRedeemed: 5000 }, 'Balance: $0.00 left', 'circle-xmark'],
  [credit, { status: 'deactivated', amountRedeemed: 0 }, 'Deactivated', 'circle-xmark'],
  [credit, { status: 'active' }, null, null],
  [week, { status: 'active', endTs: NOW }, 'Expires: March 4, 2025 8:30 PM', 'circle-check'],
  [week, { status: 'expired', endTs: null }, 'Expired: ', 'calendar-xmark'],
  [week, { status: 'active' }, null, null],
  [month, { status: 'active', endTs: NOW }, null, null],
  [
    month,
    { status: 'active', startTs: NOW + 1, endTs: NOW + DAY },
    'Starts: March 4, 2025 8:30 PM',
    'calendar-days',
  ],
  [
    month,
    { status: 'active', startTs: NOW, endTs: NOW + DAY },
    'Expires: March 5, 2025 8:30 PM',
    'circle-check',
  ],
])('the card of %j with %j says "%s"', (farePass, allocation, text, icon) => {
  const details = getFarePassFooterDetails(farePass, allocation as FarePassAllocation);
  // A null text makes the whole expectation null, not an object with null fields.
  expect(details).toEqual(text && { text, icon });
});

test('a pass for a month carries its name', () => {
  expect(getFarePassName(month, { startTs: NOW })).toBe('March Monthly Pass');
  // The start alone doesn't bring in the month; the type has to be calendar-based as well.
  expect(getFarePassName({ ...week, name: 'Week' }, { startTs: NOW })).toBe('Week');
});

// Three of four days left make 75 percent, and 30 of 31 make 96.77. At the very end, or without a
// start, the share is 0 and there is no text.
test.each([
  { startTs: NOW - DAY, endTs: NOW + 3 * DAY, percent: 75, left: '3 days' },
  { startTs: NOW - DAY, endTs: NOW + 30 * DAY, percent: 96.77, left: 'A month' },
  { startTs: NOW, endTs: NOW + DAY, percent: 100, left: 'A day' },
  { startTs: NOW - DAY, endTs: NOW, percent: 0, left: null },
  { startTs: null, endTs: NOW + DAY, percent: 0, left: null },
])('from $startTs to $endTs, $percent % and $left are left', ({ percent, left, ...times }) => {
  const validity = { status: 'active', ...times } as const;
  // One digit allows a difference below 0.05, which the rounded 96.77 needs.
  expect(findTimePercentRemaining(validity)).toBeCloseTo(percent, 1);
  expect(getTimeRemaining(validity)).toBe(left);
});

// Of 5000, 1250 used leaves 3750, or 75 percent. With 6000 used the share stops at 0 instead of
// going to -20, and an expired pass has 0 though nothing was used.
test.each([
  { status: 'active', amountRedeemed: 1250, percent: 75 },
  { status: 'active', amountRedeemed: 6000, percent: 0 },
  { status: 'expired', amountRedeemed: 0, percent: 0 },
] as const)(
  '$status with $amountRedeemed used has $percent % left',
  ({ percent, ...allocation }) => {
    expect(findBalancePercentRemaining({ ...allocation, farePass: credit })).toBe(percent);
  },
);
