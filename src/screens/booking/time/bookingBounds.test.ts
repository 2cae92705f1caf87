import { type ServiceEntry, ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import { DateTime } from '@/domain/time/DateTime';
import { HOUR } from '@/domain/time/units';
import { getDateError, getEarliestBookingTime } from './bookingBounds';

const timezone = 'Asia/Tokyo';
const at = (text: string) => DateTime.tz(text, timezone).unix();
const setNow = (text: string) => jest.useFakeTimers({ now: at(text) * 1000 + 30_000 });
const offer = (...services: Partial<ServiceEntry>[]) => {
  const entries = services.map((service, id) => [
    `${id}`,
    { timezone, ...service } as ServiceEntry,
  ]);
  ServiceStore.servicesMap = new Map(entries as [string, ServiceEntry][]);
};
const ahead = (seconds: number) =>
  ({ minAdvanceBookingType: 'fixedOffset', minAdvanceBookingSeconds: seconds }) as const;
const dayBefore = {
  minAdvanceBookingType: 'timeOfDay',
  minAdvanceBookingTimeOfDay: 17 * HOUR,
} as const;

beforeEach(() => {
  ServiceStore.isLeaveNowAllowed = false;
});

test.each([
  ['so many seconds ahead', '2026-12-14 10:00', [ahead(5400)], '2026-12-14 11:30'],
  ['tomorrow, before the cut-off', '2026-12-14 16:59', [dayBefore], '2026-12-15 00:00'],
  ['a day later, from the cut-off on', '2026-12-14 17:00', [dayBefore], '2026-12-16 00:00'],
  ['the earliest of all', '2026-12-14 10:00', [dayBefore, ahead(3600)], '2026-12-14 11:00'],
  ['now, without any bound', '2026-12-14 10:00', [{}], '2026-12-14 10:00'],
])('the first time to book: %s', (_, now, services, earliest) => {
  setNow(now);
  offer(...services);
  expect(getEarliestBookingTime().ts).toBe(at(earliest));
});

test('one service that leaves now lets all others do so', () => {
  setNow('2026-12-14 10:00');
  offer(ahead(5400));
  ServiceStore.isLeaveNowAllowed = true;
  expect(getEarliestBookingTime()).toEqual({ ts: at('2026-12-14 10:00'), type: 'none' });
});

test.each([
  ['2026-12-14 10:59', false],
  ['2026-12-14 11:00', true],
  ['2026-12-21 23:59', true],
  ['2026-12-22 00:00', false],
])('%s can be booked: %s', (time, canBook) => {
  setNow('2026-12-14 10:00');
  offer({ ...ahead(3600), maxAdvanceBookingDays: 7 }, { maxAdvanceBookingDays: 0 });
  expect(getDateError(at(time) + 20)).toBe(canBook ? '' : 'No service available at this time.');
});

test('a service that names no time zone goes by the agency’s', () => {
  setNow('2026-12-14 10:00');
  AuthenticatorHelper.organization = { timezone } as Organization;
  offer({ ...dayBefore, maxAdvanceBookingDays: 7, timezone: undefined });
  expect(getDateError(at('2026-12-21 23:59'))).toBe('');
});
