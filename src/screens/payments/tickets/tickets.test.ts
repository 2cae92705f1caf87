import { runInAction } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { cleanRiderOptions } from './buying/cleanRiderOptions';
import { getOrderRows } from './buying/getOrderRows';
import { getTicketCalendarExpiration } from './getTicketExpiration';
import { TicketPurchaseOptionsHelper } from './TicketPurchaseOptionsHelper';
import { TicketStatusHelper } from './TicketStatusHelper';

const NOW = 1_800_000_000;
afterEach(() => jest.useRealTimers());

const none = { activatedTs: null, expiryTs: null, cancelledTs: null };
test.each([
  { times: none, status: 'inactive' },
  // Not every platform names what there isn't.
  { times: {} as typeof none, status: 'inactive' },
  { times: { activatedTs: NOW - 9, expiryTs: NOW + 9, cancelledTs: NOW }, status: 'cancelled' },
  { times: { ...none, activatedTs: NOW - 9 }, status: 'active' },
  { times: { ...none, expiryTs: NOW - 9 }, status: 'active' },
  { times: { ...none, activatedTs: NOW - 9, expiryTs: NOW }, status: 'active' },
  { times: { ...none, activatedTs: NOW - 9, expiryTs: NOW - 1 }, status: 'expired' },
])('a ticket with $times is $status', ({ times, status }) => {
  jest.useFakeTimers({ now: NOW * 1000 });
  expect(TicketStatusHelper.getTicketStatus(times)).toBe(status);
});

const configuration: TicketConfig = {
  ticketOptions: [{ name: 'City' }, { name: 'Region' }, { name: 'Unpriced' }],
  expiryOptions: [
    { name: 'Hour', type: 'duration', durationSeconds: 3600 },
    { name: 'Day', type: 'calendar', period: 'day' },
  ],
  riderOptions: [{ name: 'Adult' }, { name: 'Child' }, { name: 'Senior' }],
  cost: {
    Unlisted: { Hour: { Adult: 100 } },
    Region: { Day: { Senior: 900, Adult: 900 } },
    City: { Hour: { Child: 0, Adult: 250, Senior: 12.5 } },
  },
};

test('only what has a price is on offer, in the order of its list', () => {
  const { getTicketOptions, getExpiryOptions, getRiderOptions } = TicketPurchaseOptionsHelper;
  const names = (options: { name: string }[]) => options.map(({ name }) => name);
  expect(names(getTicketOptions(configuration))).toEqual(['City', 'Region']);
  expect(names(getExpiryOptions(configuration, { ticketOptionName: 'City' }))).toEqual(['Hour']);
  expect(names(getExpiryOptions(configuration, { ticketOptionName: '' }))).toEqual(['Hour', 'Day']);
  const city = { ticketOptionName: 'City', expiryOptionName: 'Hour' };
  expect(names(getRiderOptions(configuration, city))).toEqual(['Adult']);
});

test.each([
  ['Adult', 250],
  ['Child', 0],
  ['Senior', null],
  ['Dog', null],
])('%s pays %s', (riderOptionName, price) => {
  const names = { ticketOptionName: 'City', expiryOptionName: 'Hour', riderOptionName };
  expect(TicketPurchaseOptionsHelper.getTicketPrice(configuration, names)).toBe(price);
});

test('another type keeps the counts of those whom it is sold to', () => {
  const riderOptionMap = new Map([
    ['Adult', 2],
    ['Child', 1],
  ]);
  const clean = (ticketOptionName: string, expiryOptionName: string) => [
    ...cleanRiderOptions(configuration, { ticketOptionName, expiryOptionName, riderOptionMap }),
  ];
  expect(clean('Region', 'Day')).toEqual([
    ['Adult', 2],
    ['Senior', 0],
  ]);
  expect(clean('Region', 'Hour')).toEqual([]);
});

test('what is no longer sold when the rider pays is not bought for nothing', () => {
  const riderOptionMap = new Map([
    ['Adult', 2],
    ['Senior', 1],
  ]);
  const order = { ticketOptionName: 'City', expiryOptionName: 'Hour', riderOptionMap };
  expect(getOrderRows(configuration, order)).toEqual([
    { riderOptionName: 'Adult', count: 2, cost: 500 },
  ]);
});

test.each([
  // Evening there is the next day elsewhere.
  { period: 'day', now: '2026-12-21T04:00:00Z', end: '2026-12-21T07:59:59Z' },
  { period: 'week', now: '2026-12-21T04:00:00Z', end: '2026-12-21T07:59:59Z' },
  { period: 'week', now: '2026-12-21T08:00:00Z', end: '2026-12-28T07:59:59Z' },
  // The clocks go back on the 1st of November, forward on the 8th of March.
  { period: 'day', now: '2026-11-01T07:30:00Z', end: '2026-11-02T07:59:59Z' },
  { period: 'month', now: '2026-03-01T08:00:00Z', end: '2026-04-01T06:59:59Z' },
  { period: 'year', now: '2026-03-01T08:00:00Z', end: undefined },
])('a $period that is begun at $now ends at $end', ({ period, now, end }) => {
  runInAction(() => {
    AuthenticatorHelper.organization = { timezone: 'America/Los_Angeles' } as Organization;
  });
  const option = { name: '', type: 'calendar', period: period as 'day' } as const;
  const expiryTs = getTicketCalendarExpiration(option, Date.parse(now) / 1000);
  expect(expiryTs).toBe(end && Date.parse(end) / 1000);
});
