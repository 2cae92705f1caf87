import type { DateTime } from './DateTime';

/** Moments in whole Unix seconds. */
export class Time {
  static getNowTs(): number {
    return Time.msToTs(Date.now());
  }

  static toTs(date: Date | DateTime): number {
    return Time.msToTs(date.valueOf());
  }

  static msToTs(milliseconds: number): number {
    return Math.floor(milliseconds / 1000);
  }
}
