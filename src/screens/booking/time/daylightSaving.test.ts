import { DateTime } from '@/domain/time/DateTime';
import { HOUR, MINUTE } from '@/domain/time/units';
import { getRepeatedTimes, getSpringForwardHint } from './daylightSaving';

const timezone = 'America/Toronto';
const at = (text: string) => Date.parse(text) / 1000;

test.each([
  ['2026-03-08 00:59', undefined],
  ['2026-03-08 01:30', '2:00 AM and 2:59 AM'],
  ['2026-03-08 03:30', '2:00 AM and 2:59 AM'],
  ['2026-03-08 04:30', undefined],
  ['2026-03-09 01:30', undefined],
  ['2026-11-01 01:30', undefined],
])('at %s the hour that is skipped: %s', (time, hour) => {
  const hint = getSpringForwardHint(DateTime.tz(time, timezone).unix(), timezone);
  if (hour) expect(hint).toContain(`Times between ${hour} are unavailable`);
  else expect(hint).toBeUndefined();
});

test.each([
  ['the first of two', at('2026-11-01T01:30-04:00'), 0, HOUR],
  ['the second of two', at('2026-11-01T01:30-05:00'), -HOUR, 0],
  ['the moment of the change', at('2026-11-01T01:00-05:00'), -HOUR, 0],
])('a time that comes twice: %s', (_, ts, first, second) => {
  expect(getRepeatedTimes(ts, timezone)).toEqual([ts + first, ts + second]);
});

test('half an hour comes twice where clocks move by that much', () => {
  const ts = at('2026-04-05T01:45+11:00');
  expect(getRepeatedTimes(ts, 'Australia/Lord_Howe')).toEqual([ts, ts + 30 * MINUTE]);
});

test.each(['2026-11-01T00:59-04:00', '2026-11-01T02:00-05:00', '2026-03-08T03:30-04:00'])(
  '%s comes once',
  (time) => expect(getRepeatedTimes(at(time), timezone)).toBeNull(),
);
