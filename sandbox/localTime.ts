import { DateTime } from '@/domain/time/DateTime';

type LocalTime = {
  /** YYYY-MM-DD */
  date: string;
  /** 1 for Monday to 7 for Sunday. */
  weekday: number;
  /** Seconds that the wall clock shows since midnight. */
  seconds: number;
};

// By the app's own zone data: that of Node.js may know of other clock changes.

/** What clock and calendar on the wall show in a time zone. */
export function localTime(ts: number, timezone: string): LocalTime {
  const time = DateTime.unix(ts).tz(timezone);
  return {
    date: time.format('YYYY-MM-DD'),
    weekday: time.isoWeekday(),
    seconds: time.hour() * 3600 + time.minute() * 60 + time.second(),
  };
}

/** The instant at which the wall clock shows this time, `days` after the day of `ts`. */
export const localInstant = (
  ts: number,
  timezone: string,
  { days = 0, seconds = 0 }: { days?: number; seconds?: number },
): number =>
  DateTime.unix(ts)
    .tz(timezone)
    .startOf('day')
    .add(days, 'days')
    .set({
      hour: Math.floor(seconds / 3600),
      minute: Math.floor((seconds % 3600) / 60),
      second: seconds % 60,
    })
    .unix();

export const localDate = (ts: number, timezone: string, days = 0) =>
  localTime(localInstant(ts, timezone, { days }), timezone).date;
