import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getDeviceCalendar } from '@/device/calendar';
import type { Organization } from '@/domain/records/Organization';
import { DateTime } from '@/domain/time/DateTime';
import { formatTimeAccordingToOrg, getTimezoneAbbreviation } from './organizationTime';
import {
  getDateFormatted,
  getFullDateWithTime,
  getMonthDateFromString,
  isNum,
  roundSecondsToMinutesMinOne,
  timeRangeToString,
  timeToString,
  timeToStringWithFlexibility,
} from './timeTexts';

jest.mock('@/device/calendar');
jest.mock('@/device/locale', () => ({ getDeviceLocale: () => 'en-US' }));
jest.mock('@/app/signin/AuthenticatorHelper', () => ({ AuthenticatorHelper: {} }));

const at = (text: string) => Date.parse(text) / 1000;

const setUp = (options: {
  now: string;
  device: string;
  organization?: string;
  uses24HourClock?: boolean;
}) => {
  const { device, organization, uses24HourClock = false } = options;
  jest.useFakeTimers({ now: Date.parse(options.now) });
  DateTime.tz.setDefault(device);
  jest.mocked(getDeviceCalendar).mockReturnValue({ timezone: device, uses24HourClock });
  AuthenticatorHelper.organization = organization
    ? ({ timezone: organization } as Organization)
    : null;
};

afterAll(() => DateTime.tz.setDefault());

describe('the day label', () => {
  test.each([
    ['2026-03-04T23:59', '03/04/2026'],
    ['2026-03-05T00:00', 'Last Thu'],
    ['2026-03-09T23:59', 'Last Mon'],
    ['2026-03-10T00:00', 'yesterday'],
    ['2026-03-11T23:59', 'today'],
    ['2026-03-12T00:00', 'tomorrow'],
    ['2026-03-13T00:00', 'Fri'],
    ['2026-03-17T23:59', 'Tue'],
    ['2026-03-18T00:00', '03/18/2026'],
  ])('of %s on 2026-03-11 is %s', (date, label) => {
    setUp({ now: '2026-03-11T12:00Z', device: 'UTC' });
    expect(getDateFormatted(at(`${date}Z`))).toBe(label);
  });

  test('tells weekday and date in its long form', () => {
    setUp({ now: '2026-03-11T12:00Z', device: 'UTC' });
    expect(getDateFormatted(at('2026-03-13T09:00Z'), true)).toBe('Friday, March 13');
  });

  // On these days clocks change, in Santiago at midnight, so days have 23 or 25 hours.
  test.each([
    ['Europe/Oslo', '2026-03-28T12:00+01:00', '2026-03-30T00:30+02:00', 'Mon'],
    ['Europe/Oslo', '2026-10-24T12:00+02:00', '2026-10-25T23:30+01:00', 'tomorrow'],
    ['America/Santiago', '2026-09-06T12:00-03:00', '2026-09-07T00:00-03:00', 'tomorrow'],
    ['America/Santiago', '2026-09-06T12:00-03:00', '2026-09-05T23:30-04:00', 'yesterday'],
  ])('counts calendar days: %s, %s to %s', (device, now, date, label) => {
    setUp({ now, device });
    expect(getDateFormatted(at(date))).toBe(label);
  });
});

describe('a time on the organisation’s clock', () => {
  const now = '2026-12-20T12:00Z';
  const value = at('2026-12-20T21:05+01:00');

  test.each([
    ['12 hours', { device: 'Europe/Oslo', organization: 'Europe/Oslo' }, {}, '09:05 PM'],
    [
      'from abroad, 24 hours',
      { device: 'America/New_York', organization: 'Europe/Oslo', uses24HourClock: true },
      {},
      '21:05 (CET)',
    ],
    [
      'with its date',
      { device: 'America/New_York', organization: 'Europe/Oslo' },
      { showDate: true },
      'December 20, 2026 09:05 PM (CET)',
    ],
    [
      'as a date alone',
      { device: 'Asia/Tokyo', organization: 'Europe/Oslo' },
      { showDate: true, showTime: false, dateFormat: 'ddd, LL' },
      'Sun, December 20, 2026',
    ],
    ['without organisation', { device: 'America/New_York' }, {}, '03:05 PM'],
  ])('%s', (_, zones, display, text) => {
    setUp({ now, ...zones });
    const dateTime = DateTime.unix(value);
    expect(formatTimeAccordingToOrg({ value, ...display })).toBe(text);
    expect(formatTimeAccordingToOrg({ value: dateTime, ...display })).toBe(text);
    expect(dateTime.format('Z')).toBe(DateTime.unix(value).format('Z'));
  });

  test('names the zone that counts then, not the one of today', () => {
    setUp({ now: '2026-07-01T12:00Z', device: 'America/New_York', organization: 'Europe/Oslo' });
    expect(formatTimeAccordingToOrg({ value })).toBe('09:05 PM (CET)');
    expect(getTimezoneAbbreviation()).toBe('(CEST)');
  });

  test('names the zone when the device reports none', () => {
    setUp({ now, device: 'Europe/Oslo', organization: 'Europe/Oslo' });
    expect(getTimezoneAbbreviation()).toBe('');
    jest.mocked(getDeviceCalendar).mockReturnValue(null);
    expect(formatTimeAccordingToOrg({ value })).toBe('21:05 (CET)');
  });
});

test('a span of time keeps day and times on one clock', () => {
  // It is already the 12th in Oslo when this service begins.
  setUp({ now: '2026-03-11T12:00Z', device: 'Europe/Oslo', organization: 'America/Vancouver' });
  const evening = [at('2026-03-11T20:00-07:00'), at('2026-03-11T22:00-07:00')] as const;
  expect(timeRangeToString([...evening])).toBe('today 08:00 PM (PDT) - 10:00 PM (PDT)');
});

test('times without an organisation go by the device', () => {
  setUp({ now: '2026-12-20T12:00Z', device: 'America/New_York', organization: 'Europe/Oslo' });
  const ts = at('2026-12-20T09:05-05:00');
  expect(timeToString(ts)).toBe('today at 9:05 AM');
  expect(timeToStringWithFlexibility(ts, 600)).toBe('today 9:05 AM - 9:15 AM');
  expect(getFullDateWithTime(ts)).toBe('Sun, Dec 20, 9:05 AM');
});

test.each([
  ['12/20/2026', '12/20'],
  ['20.12.2026', '20.12.'],
  ['2026/12/20', '12/20'],
  ['12/20/2027', '12/20/2027'],
  ['today', 'today'],
])('%s without this year is %s', (text, cut) => {
  setUp({ now: '2026-12-20T12:00Z', device: 'UTC' });
  expect(getMonthDateFromString(text)).toBe(cut);
});

test('seconds become whole minutes, one at least', () => {
  expect([-120, 0, 89, 90].map(roundSecondsToMinutesMinOne)).toEqual([1, 1, 1, 2]);
  expect([5, -0.5, '5', NaN, Infinity].map(isNum)).toEqual([true, true, false, false, false]);
});
