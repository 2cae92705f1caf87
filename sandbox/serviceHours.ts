/*
 * Tells whether a service is open at a moment, by matching its time rules against the weekday and
 * seconds of the local time in its own timezone.
 */
import { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';
import type { Service } from '@/domain/records/Service';
import { localTime } from './localTime';

const { Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday } = TimeRuleDays;
export const week = [Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday];

export function isOpenAt(
  { timeRules, timezone }: Pick<Service, 'timeRules' | 'timezone'>,
  ts: number,
): boolean {
  const { weekday, seconds } = localTime(ts, timezone);
  const group = weekday > 5 ? TimeRuleDays.Weekends : TimeRuleDays.Weekdays;
  const names = [week[weekday - 1], group, TimeRuleDays.EveryDay];
  // The end is exclusive: a rule from 28800 to 61200 no longer matches at 61200.
  return timeRules.some(
    ({ days, startTs, endTs }) => names.includes(days) && startTs <= seconds && seconds < endTs,
  );
}
