import { MINUTE, toMilliseconds } from './units';

/** A delay or a cache makes a single answer older, so the last ones are compared. */
const ANSWERS = 10;
const LEAST_DIFFERENCE_MS = toMilliseconds(MINUTE);
/** By this much all of them may be late. Without it, times on the screen would jump back and forth. */
const USUAL_DELAY_MS = 5000;

/** The present time, also on a phone whose clock was set by hand: the platform's answers tell it. */
export class PlatformClock {
  /** How far each of the last answers was ahead of the phone's clock; NaN when it told no time. */
  private static differences: number[] = [];
  private static difference = 0;

  static getNowMs(): number {
    const { difference } = PlatformClock;
    return Date.now() + (Math.abs(difference) < LEAST_DIFFERENCE_MS ? 0 : difference);
  }

  /** Takes the `Date` of an answer that has just come. */
  static noticeAnswer(date: string | undefined): void {
    const difference = Date.parse(date ?? '') - Date.now();
    PlatformClock.differences = [...PlatformClock.differences, difference].slice(-ANSWERS);

    const readable = PlatformClock.differences.filter((each) => !Number.isNaN(each));
    const largest = readable.length > 0 ? Math.max(...readable) : 0;
    const fall = PlatformClock.difference - largest;
    if (fall < 0 || fall > USUAL_DELAY_MS) PlatformClock.difference = largest;
  }
}
