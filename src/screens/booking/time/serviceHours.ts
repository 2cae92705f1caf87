import { ServiceStore } from '@/app/services/ServiceStore';
import { getTimezones } from '@/app/time/organizationTime';
import { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { TimeRule } from '@/domain/records/TimeRule';
import type { DateTime } from '@/domain/time/DateTime';
import { inZone } from '@/domain/time/inZone';
import { HOUR, MINUTE } from '@/domain/time/units';

/** From when until when, in Unix seconds. */
export type TimeRange = [start: number, end: number];

type TimedService = Pick<EstimateService, 'serviceId' | 'serviceTimeRules'>;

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

/**
 * The hours of a rule on each of its days within the seven days that begin with the given one, on the
 * clock of the service's zone; where that isn't known, on the organisation's.
 */
export function convertTimeRuleToUnixRange(
  { startTs, endTs, days }: TimeRule,
  referenceTs: number,
  timezone?: string | null,
): TimeRange[] {
  const today = inZone(referenceTs, timezone || getTimezones().orgTimezone).startOf('day');
  return WEEKDAYS[days].map((weekday) => {
    const day = today.clone().add((weekday - today.isoWeekday() + 7) % 7, 'days');
    return [atTimeOfDay(day, startTs), atTimeOfDay(day, endTs)];
  });
}

/** The hours that run or come next. Null: there are none in the next seven days. */
export function getNextAvailableTimeRange(
  timeRules: readonly TimeRule[] | undefined,
  referenceTs: number,
  timezone?: string | null,
): TimeRange | null {
  const ranges = (timeRules ?? [])
    .flatMap((rule) => convertTimeRuleToUnixRange(rule, referenceTs, timezone))
    .sort(([one], [other]) => one - other);
  return ranges.find(([start, end]) => start > referenceTs || end > referenceTs) ?? null;
}

export const getNextServiceHours = (
  { serviceId, serviceTimeRules }: TimedService,
  referenceTs: number,
): TimeRange | null =>
  getNextAvailableTimeRange(
    serviceTimeRules,
    referenceTs,
    ServiceStore.servicesMap.get(serviceId)?.timezone,
  );

/** The very moments of opening and closing lie outside. */
export function requestedTsIsWithinNextAvailableServiceHours(
  requestedTs: number,
  service: TimedService,
): boolean {
  const range = getNextServiceHours(service, requestedTs);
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
