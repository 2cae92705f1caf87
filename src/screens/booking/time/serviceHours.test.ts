import { runInAction } from 'mobx';
import { type ServiceEntry, ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';
import type { Organization } from '@/domain/records/Organization';
import { DateTime } from '@/domain/time/DateTime';
import { HOUR } from '@/domain/time/units';
import {
  getNextAvailableTimeRange,
  requestedTsIsWithinNextAvailableServiceHours,
} from './serviceHours';

const timezone = 'America/Toronto';
AuthenticatorHelper.organization = { timezone } as Organization;

const at = (text: string) => DateTime.tz(text, timezone).unix();
const tell = (ts: number) => DateTime.unix(ts).tz(timezone).format('ddd D HH:mm');
const hours = (days: TimeRuleDays, from = 7, to = 19) => [
  { days, startTs: from * HOUR, endTs: to * HOUR },
];

// The 16th of December 2026 is a Wednesday.
test.each([
  ['before opening', '2026-12-16 05:00', hours('weekdays'), 'Wed 16 07:00', 'Wed 16 19:00'],
  ['while open', '2026-12-16 10:00', hours('weekdays'), 'Wed 16 07:00', 'Wed 16 19:00'],
  ['after closing', '2026-12-16 20:00', hours('weekdays'), 'Thu 17 07:00', 'Thu 17 19:00'],
  ['at the weekend', '2026-12-19 10:00', hours('weekdays'), 'Mon 21 07:00', 'Mon 21 19:00'],
  ['all day', '2026-12-16 10:00', hours('everyday', 0, 24), 'Wed 16 00:00', 'Thu 17 00:00'],
  // Clocks went forward that night: midnight and seven are six hours apart.
  ['as clocks move', '2026-03-08 05:00', hours('sunday'), 'Sun 8 07:00', 'Sun 8 19:00'],
])('the next hours %s', (_, now, rules, start, end) => {
  expect(getNextAvailableTimeRange(rules, at(now), null)?.map(tell)).toEqual([start, end]);
});

test.each([
  ['2026-12-16 10:00', true],
  ['2026-12-16 07:00', false],
  ['2026-12-16 07:01', true],
  ['2026-12-16 19:00', false],
  ['2026-12-19 10:00', false],
])('%s lies within the hours: %s', (time, isWithin) => {
  const service = { serviceId: 'a', serviceTimeRules: hours('weekdays') };
  expect(requestedTsIsWithinNextAvailableServiceHours(at(time), service)).toBe(isWithin);
});

test('a service far from its organisation keeps the hours of its own clock', () => {
  // Seven in Los Angeles is ten in Toronto.
  const entry = { timezone: 'America/Los_Angeles' } as ServiceEntry;
  runInAction(() => (ServiceStore.servicesMap = new Map([['far', entry]])));
  const service = { serviceId: 'far', serviceTimeRules: hours('weekdays') };
  const isWithin = (time: string) =>
    requestedTsIsWithinNextAvailableServiceHours(at(time), service);
  expect(['2026-12-16 08:00', '2026-12-16 21:00'].map(isWithin)).toEqual([false, true]);
});

test('a service without hours has no next ones', () => {
  expect(getNextAvailableTimeRange([], at('2026-12-16 10:00'))).toBeNull();
  expect(getNextAvailableTimeRange(hours('wednesday'), at('2026-12-16 20:00'))).toBeNull();
});
