import { toOrganizationTime } from '@/app/time/organizationTime';
import { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { TimeRule } from '@/domain/records/TimeRule';
import type { DateTime } from '@/domain/time/DateTime';
import { HOUR, MINUTE } from '@/domain/time/units';

/** From when until when, in Unix seconds. */
export type TimeRange = [start: number, end: number];

/** ISO weekdays: Monday is 1. */
const WEEKDAYS: Readonly<Record<TimeRuleDays, readonly number[]>> = {
  [TimeRuleDays.Monday]: [1],
  [TimeRuleDays.Tuesday]: [2],
  [TimeRuleDays.Wednesday]: [3],
  [TimeRuleDays.Thursday]: [4],
  [TimeRuleDays.Friday]: [5],
  [TimeRuleDays.Saturday]: [6],
  [TimeRuleDays.Sunday]: [7],
  [TimeRuleDays.Weekends]: [6, 7],
  [TimeRuleDays.Weekdays]: [1, 2, 3, 4, 5],
  [TimeRuleDays.EveryDay]: [1, 2, 3, 4, 5, 6, 7],
};

/** The hours of a rule on each of its days within the seven days that begin with the given one. */
export function convertTimeRuleToUnixRange(
  { startTs, endTs, days }: TimeRule,
  referenceTs: number,
): TimeRange[] {
  const today = toOrganizationTime(referenceTs).startOf('day');
  return WEEKDAYS[days].map((weekday) => {
    const day = today.clone().add((weekday - today.isoWeekday() + 7) % 7, 'days');
    return [atTimeOfDay(day, startTs), atTimeOfDay(day, endTs)];
  });
}

/** The hours that run or come next. Null: there are none in the next seven days. */
export function getNextAvailableTimeRange(
  timeRules: readonly TimeRule[] | undefined,
  referenceTs: number,
): TimeRange | null {
  const ranges = (timeRules ?? [])
    .flatMap((rule) => convertTimeRuleToUnixRange(rule, referenceTs))
    .sort(([one], [other]) => one - other);
  return ranges.find(([start, end]) => start > referenceTs || end > referenceTs) ?? null;
}

/** The very moments of opening and closing lie outside. */
export function requestedTsIsWithinNextAvailableServiceHours(
  requestedTs: number,
  { serviceTimeRules }: Pick<EstimateService, 'serviceTimeRules'>,
): boolean {
  const range = getNextAvailableTimeRange(serviceTimeRules, requestedTs);
  return range !== null && range[0] < requestedTs && requestedTs < range[1];
}

/** By the clock on the wall, which on two days of the year isn't the time since midnight. */
const atTimeOfDay = (day: DateTime, secondsOfDay: number): number =>
  day
    .clone()
    .hour(Math.floor(secondsOfDay / HOUR))
    .minute(Math.floor((secondsOfDay % HOUR) / MINUTE))
    .second(secondsOfDay % MINUTE)
    .unix();
