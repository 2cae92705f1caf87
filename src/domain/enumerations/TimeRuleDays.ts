/**
 * Days a time rule covers, as groups or one by one; the single days have the same strings as
 * `DayOfWeek`.
 */
export const TimeRuleDays = {
  EveryDay: 'everyday',
  Weekdays: 'weekdays',
  Weekends: 'weekends',
  Monday: 'monday',
  Tuesday: 'tuesday',
  Wednesday: 'wednesday',
  Thursday: 'thursday',
  Friday: 'friday',
  Saturday: 'saturday',
  Sunday: 'sunday',
} as const;
export type TimeRuleDays = (typeof TimeRuleDays)[keyof typeof TimeRuleDays];
