import { DateTime } from './DateTime';
import { loadDateTimeLocale } from './dateTimeLocales';
import { Time } from './Time';

/** Dates and times as exported documents show them. */
export class TimeExportHelper {
  constructor(
    readonly timezone: string,
    readonly locale: string,
    readonly dateTimeFormat?: string,
  ) {}

  tsToTime(ts: number): string {
    return this.format(ts, 'LL LT');
  }

  tsToTimeWithSeconds(ts: number): string {
    return this.format(ts, 'LL LTS');
  }

  dateToTime(date: Date | DateTime): string {
    return this.tsToTime(Time.toTs(date));
  }

  dateToTimeWithSeconds(date: Date | DateTime): string {
    return this.tsToTimeWithSeconds(Time.toTs(date));
  }

  private format(ts: number, defaultFormat: string): string {
    loadDateTimeLocale(this.locale);
    return DateTime.unix(ts)
      .tz(this.timezone)
      .locale(this.locale)
      .format(this.dateTimeFormat ?? defaultFormat);
  }
}
