import { DateTime } from './DateTime';
import { MINUTE } from './units';

export class TimestampUtils {
  /** Hours between the hours of the day of two moments, on a 24-hour dial: 0 to 12. */
  static absoluteHourOfDayDifference(firstTs: number, secondTs: number, timezone: string): number {
    const hourOfDay = (ts: number) => DateTime.unix(ts).tz(timezone).hour();
    const difference = Math.abs(hourOfDay(firstTs) - hourOfDay(secondTs));
    return Math.min(difference, 24 - difference);
  }

  static roundToZerothSecond(ts: number): number {
    return Math.floor(ts / MINUTE) * MINUTE;
  }

  static roundToFiftyNinthSecond(ts: number): number {
    return TimestampUtils.roundToZerothSecond(ts) + 59;
  }
}
