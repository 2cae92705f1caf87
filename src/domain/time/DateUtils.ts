import { DateTime } from './DateTime';
import { dateFormat } from './formats';
import { Time } from './Time';

export class DateUtils {
  static toTs(date: Date | DateTime): number {
    return Time.toTs(date);
  }

  /** The UTC dates from the first moment to the second, in steps of a day. */
  static enumerateDates(from: Date | DateTime, to: Date | DateTime): string[] {
    const dates: string[] = [];
    const cursor = DateTime.utc(from);
    while (cursor.valueOf() <= to.valueOf()) {
      dates.push(cursor.format(dateFormat));
      cursor.add(1, 'day');
    }
    return dates;
  }
}
