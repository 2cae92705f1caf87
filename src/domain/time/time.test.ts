import { DateUtils } from './DateUtils';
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

test('exported times are told in their zone, locale and pattern', () => {
  const date = utc('2024-07-05T12:30:15.900');
  const french = new TimeExportHelper('America/Vancouver', 'fr');
  expect(french.dateToTime(date)).toBe('5 juillet 2024 05:30');
  expect(french.dateToTimeWithSeconds(date)).toBe('5 juillet 2024 05:30:15');

  const fixed = new TimeExportHelper('UTC', 'en', 'HH.mm');
  expect(fixed.dateToTimeWithSeconds(date)).toBe(fixed.dateToTime(date));
});
