import type { DateTime } from './DateTime';
import { PlatformClock } from './PlatformClock';

/** Moments in whole Unix seconds. */
export class Time {
  static getNowTs(): number {
    return Time.msToTs(PlatformClock.getNowMs());
  }

  static toTs(date: Date | DateTime): number {
    return Time.msToTs(date.valueOf());
  }

  static msToTs(milliseconds: number): number {
    return Math.floor(milliseconds / 1000);
  }
}
