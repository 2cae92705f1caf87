import { BadRequestError } from '@/domain/errors/BadRequestError';
import { buildPoint } from '@/domain/geography/buildPoint';
import { TimeExportHelper } from './TimeIndex';
import { LAST_TIMEZONE, TimezoneHelper } from './TimezoneHelper';
import { TimezoneLookup } from './TimezoneLookup';
import { DAY, HOUR, MINUTE } from './units';

const at = (text: string) => Date.parse(text) / 1000;

test.each([
  ['the first second', '1970-01-02', 0, 'UTC', 86400],
  ['a whole day is dropped', '1970-01-02', DAY, 'UTC', 86400],
  ['a time of day', '1970-01-02', 3661.9, 'UTC', 90061],
  ['a skipped hour', '2026-03-08', 2.5 * HOUR, 'America/New_York', at('2026-03-08T03:30-04:00')],
  ['a repeated hour', '2026-11-01', 1.5 * HOUR, 'America/New_York', at('2026-11-01T01:30-04:00')],
  // These clocks move by half an hour.
  [
    'a skipped half hour',
    '2026-10-04',
    2 * HOUR + 15 * MINUTE,
    'Australia/Lord_Howe',
    at('2026-10-04T02:45+11:00'),
  ],
  [
    'a repeated half hour',
    '2026-04-05',
    1 * HOUR + 45 * MINUTE,
    'Australia/Lord_Howe',
    at('2026-04-05T01:45+11:00'),
  ],
])('a local time: %s', (_, date, secondsOfDay, timezone, ts) => {
  expect(TimezoneHelper.buildTimestamp(date, secondsOfDay, timezone)).toBe(ts);
});

test('a moment has its own date in each zone', () => {
  expect(TimezoneHelper.parseDate(86400, 'UTC')).toBe('1970-01-02');
  expect(TimezoneHelper.parseDate(86400, LAST_TIMEZONE)).toBe('1970-01-01');
});

test('other programs tell the time of old rides, too', () => {
  const summer = new TimeExportHelper('America/New_York', 'en', 'HH:mm');
  expect(summer.tsToTime(at('2019-07-01T12:00-04:00'))).toBe('12:00');
});

describe('a Monday somewhere on Earth', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2026-03-08T09:59Z', undefined],
    ['2026-03-08T10:00Z', '2026-03-09'],
    ['2026-03-09T09:00Z', '2026-03-09'],
    ['2026-03-09T11:00Z', undefined],
    ['2026-03-09T13:00Z', '2026-03-09'],
    ['2026-03-10T12:00Z', undefined],
  ])('at %s is %s', (now, monday) => {
    jest.useFakeTimers({ now: Date.parse(now) });
    expect(TimezoneHelper.findMondaySomewhereOnEarth()).toBe(monday);
  });
});

test('places have zones', () => {
  expect(TimezoneLookup.getTimezone(buildPoint(-123.12, 49.28))).toBe('America/Vancouver');
  expect(
    TimezoneLookup.getTimeZoneForArea({
      type: 'Polygon',
      coordinates: [[[10.75, 59.91], [-123.12, 49.28], [-74, 40.7], [10.75, 59.91]]], // prettier-ignore
    }),
  ).toBe('Europe/Oslo');

  const lookUp = () => TimezoneLookup.getTimezone(buildPoint(200, 10));
  expect(lookUp).toThrow(BadRequestError);
  expect(lookUp).toThrow('The provided coordinates (longitude 200, latitude 10) are invalid');
});
