/*
 * Checks that instants become the right wall-clock time, and the other way round, at midnight and
 * when summer time begins or ends.
 */
import { localInstant, localTime } from './localTime';

const ts = (time: string) => Date.parse(time) / 1000;

test.each([
  ['2026-03-08T04:30:00Z', 'America/Toronto', '2026-03-07', 6, 23.5],
  ['2026-03-08T07:30:00Z', 'America/Toronto', '2026-03-08', 7, 3.5],
  ['2026-06-30T15:00:00Z', 'Asia/Tokyo', '2026-07-01', 3, 0],
])('%s in %s is %s, weekday %d, hour %d', (time, zone, date, weekday, hour) => {
  expect(localTime(ts(time), zone)).toEqual({ date, weekday, seconds: hour * 3600 });
});

// Six o'clock is read off the wall, not counted from midnight: 8 March begins at 05:00Z, and six
// hours more would give 11:00Z.
test.each([
  ['the day before summer time begins', '2026-03-07T20:00:00Z', 0, '2026-03-07T11:00:00Z'],
  ['the day on which it begins', '2026-03-07T20:00:00Z', 1, '2026-03-08T10:00:00Z'],
  ['the day on which it ends', '2026-10-31T20:00:00Z', 1, '2026-11-01T11:00:00Z'],
])('six in the morning on %s', (_, time, days, instant) => {
  expect(localInstant(ts(time), 'America/Toronto', { days, seconds: 6 * 3600 })).toBe(ts(instant));
});
