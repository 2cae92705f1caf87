import { DateTime } from './DateTime';
import { loadDateTimeLocale } from './dateTimeLocales';
import { DateUtils } from './DateUtils';
import { PlatformClock } from './PlatformClock';
import { Time } from './Time';
import { TimeExportHelper } from './TimeExportHelper';
import { TimestampUtils } from './TimestampUtils';
import { TimeUnits, toMilliseconds, toSeconds } from './units';

const utc = (text: string) => new Date(`${text}Z`);

test('seconds are rounded down, milliseconds are not rounded', () => {
  expect([Time.msToTs(1999), Time.msToTs(-1)]).toEqual([1, -1]);
  expect(toSeconds(1500, TimeUnits.Milliseconds)).toBe(1);
  expect(toSeconds(999, TimeUnits.Milliseconds)).toBe(0);
  expect(toSeconds(0.5, TimeUnits.Minutes)).toBe(30);
  expect(toMilliseconds(2)).toBe(2000);
  expect(toMilliseconds(7, TimeUnits.Milliseconds)).toBe(7);
  expect(toMilliseconds(0.0004)).toBeCloseTo(0.4);
});

test.each([
  ['2024-01-01T12:00', '2024-01-03T06:00', ['2024-01-01', '2024-01-02']],
  ['2024-02-28T00:00', '2024-03-01T00:00', ['2024-02-28', '2024-02-29', '2024-03-01']],
  ['2024-01-01T12:00', '2024-01-01T12:00', ['2024-01-01']],
  ['2024-01-02T12:00', '2024-01-01T12:00', []],
])('dates from %s to %s', (from, to, dates) => {
  expect(DateUtils.enumerateDates(utc(from), utc(to))).toEqual(dates);
});

test.each([
  ['2024-01-01T23:59', '2024-01-02T01:00', 'UTC', 2],
  ['2024-01-01T06:00', '2024-01-09T18:30', 'UTC', 12],
  // Across the change to summer time the same hour of UTC is another hour of the day.
  ['2024-03-30T12:00', '2024-03-31T12:00', 'Europe/Berlin', 1],
])('hours of the day of %s and %s in %s are %d apart', (first, second, timezone, hours) => {
  const [firstTs, secondTs] = [Time.toTs(utc(first)), Time.toTs(utc(second))];
  expect(TimestampUtils.absoluteHourOfDayDifference(firstTs, secondTs, timezone)).toBe(hours);
});

test('minutes are rounded to their first and last second', () => {
  expect([60, 119].map(TimestampUtils.roundToZerothSecond)).toEqual([60, 60]);
  expect([60, 119].map(TimestampUtils.roundToFiftyNinthSecond)).toEqual([119, 119]);
});

describe('how far the time is ahead of the phone’s clock', () => {
  const phoneMs = Date.parse('2026-03-11T12:00Z');
  /** What an answer tells that says so many seconds more than the phone; null: nothing readable. */
  const notice = (difference: number | null) =>
    PlatformClock.noticeAnswer(
      difference === null ? 'soon' : new Date(phoneMs + 1000 * difference).toUTCString(),
    );
  const repeat = <T>(count: number, value: T) => Array<T>(count).fill(value);

  beforeEach(() => {
    jest.useFakeTimers({ now: phoneMs });
    repeat(10, null).forEach(notice);
  });
  afterEach(() => {
    repeat(10, null).forEach(notice);
    jest.useRealTimers();
  });

  test.each([
    ['a phone that is slow', [1800], 1800],
    ['a phone that is a day fast', [-86_400], -86_400],
    ['a phone that is less than a minute slow', [59], 0],
    ['a phone that is less than a minute fast', [-59], 0],
    ['no readable time', [null], 0],
    ['an old answer among fresh ones', [1800, 60, 1800], 1800],
    ['an old answer that came first', [-300, 0], 0],
    ['a slow phone that was set right nine answers ago', [1800, ...repeat(9, 0)], 1800],
    ['a slow phone that was set right ten answers ago', [1800, ...repeat(10, 0)], 0],
    ['a fast phone that was set right', [...repeat(10, -1800), 0], 0],
    ['ten answers that tell no time', [1800, ...repeat(10, null)], 0],
    ['answers that all come a second later', [60, ...repeat(10, 59)], 60],
  ])('%s', (_, differences, ahead) => {
    differences.forEach(notice);
    expect(Time.getNowTs() - phoneMs / 1000).toBe(ahead);
    expect(DateTime().valueOf() - phoneMs).toBe(1000 * ahead);
  });
});

test('exported times are told in their zone, locale and pattern', () => {
  const date = utc('2024-07-05T12:30:15.900');
  const french = new TimeExportHelper('America/Vancouver', 'fr');
  expect(french.dateToTime(date)).toBe('5 juillet 2024 05:30');
  expect(french.dateToTimeWithSeconds(date)).toBe('5 juillet 2024 05:30:15');

  const fixed = new TimeExportHelper('UTC', 'en', 'HH.mm');
  expect(fixed.dateToTimeWithSeconds(date)).toBe(fixed.dateToTime(date));
});

test.each([
  ['de-DE', 'de'],
  ['pt_BR', 'pt-br'],
  ['EN-gb', 'en-gb'],
])('dates in %s follow the rules of %s', (tag, rules) => {
  loadDateTimeLocale(tag);
  expect(DateTime.locales()).toContain(rules);
  expect(DateTime.locale()).toBe('en');
});
