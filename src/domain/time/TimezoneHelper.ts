import { DateTime } from './DateTime';
import { Time } from './Time';
import { dateFormat } from './formats';
import { DAY, HOUR, MINUTE } from './units';

/** Where a calendar day begins first, at UTC+14:00. */
export const FIRST_TIMEZONE = 'Pacific/Kiritimati';
/** Where it ends last, at UTC-12:00: the sign of these names is turned round. */
export const LAST_TIMEZONE = 'Etc/GMT+12';

/** Local dates are texts such as 2024-03-09; the seconds of the day count from local midnight. */
export class TimezoneHelper {
  static buildTimestamp(date: string, secondsOfDay: number, timezone: string): number {
    return TimezoneHelper.buildZonedDateTime(date, secondsOfDay, timezone).unix();
  }

  /** A skipped time moves on by the length of the gap; of a repeated one it is the first. */
  static buildZonedDateTime(
    date: string,
    secondsOfDay: number,
    timezone: string,
    suffix = '',
  ): DateTime {
    const seconds = Math.trunc(secondsOfDay % DAY);
    const time = [
      Math.floor(seconds / HOUR),
      Math.floor((seconds % HOUR) / MINUTE),
      seconds % MINUTE,
    ].join(':');
    return DateTime.tz(`${date} ${time}${suffix}`, `${dateFormat} H:m:s`, timezone);
  }

  static parseDate(ts: number, timezone: string): string {
    return DateTime.unix(ts).tz(timezone).format(dateFormat);
  }

  static getCurrentDate(timezone: string): string {
    return TimezoneHelper.parseDate(Time.getNowTs(), timezone);
  }

  /** Today's date in the first or the last time zone of the world, if it is a Monday there. */
  static findMondaySomewhereOnEarth(): string | undefined {
    return [FIRST_TIMEZONE, LAST_TIMEZONE]
      .map(TimezoneHelper.getCurrentDate)
      .find((date) => DateTime.utc(date, dateFormat).isoWeekday() === 1);
  }
}
