import { st } from '@/app/texts/st';
import type { DateTime } from '@/domain/time/DateTime';
import { inZone } from '@/domain/time/inZone';
import { DAY, HOUR } from '@/domain/time/units';

const MARCH = 2;

/** Names the hour that is skipped when clocks go forward, for a time up to an hour away from it. */
export function getSpringForwardHint(ts: number, timezone?: string): string | undefined {
  const time = inZone(ts, timezone);
  if (time.month() !== MARCH) return undefined;

  const isForward = (fromTs: number) => getShift(fromTs, fromTs + HOUR, timezone) > 0;
  if (isForward(ts)) return tellSkippedHour(time, time.hour() + 1);
  if (isForward(ts - HOUR)) return tellSkippedHour(time, time.hour() - 1);
  return undefined;
}

/**
 * When clocks go back, some times come twice: the two moments at which the clock shows the same as at
 * the given one. Null for all other times.
 */
export function getRepeatedTimes(
  ts: number,
  timezone?: string,
): [first: number, second: number] | null {
  const repeatedSeconds = -getShift(ts - DAY, ts + DAY, timezone);
  if (repeatedSeconds <= 0) return null;

  if (getShift(ts, ts + repeatedSeconds, timezone) < 0) return [ts, ts + repeatedSeconds];
  if (getShift(ts - repeatedSeconds, ts, timezone) < 0) return [ts - repeatedSeconds, ts];
  return null;
}

/** By how many seconds the clocks were moved between two moments. */
const getShift = (fromTs: number, toTs: number, timezone?: string): number =>
  (inZone(toTs, timezone).utcOffset() - inZone(fromTs, timezone).utcOffset()) * 60;

function tellSkippedHour(time: DateTime, skippedHour: number): string {
  const hour = (skippedHour + 24) % 24;
  const marker = time.localeData().meridiem(hour, 0, false);
  const tell = (minutes: string) => `${hour % 12 || 12}:${minutes} ${marker}`;
  return st.components.scheduleEstimate.dst.springForward.hint({
    start: tell('00'),
    end: tell('59'),
  });
}
