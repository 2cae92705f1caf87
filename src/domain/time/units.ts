/** Durations in seconds. */
export const SECOND = 1;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const WEEK = 7 * DAY;
export const MILLISECOND = SECOND / 1000;

export const TimeUnits = {
  Milliseconds: 'milliseconds',
  Seconds: 'seconds',
  Minutes: 'minutes',
  Hours: 'hours',
  Days: 'days',
} as const;
export type TimeUnits = (typeof TimeUnits)[keyof typeof TimeUnits];

/** Whole seconds, rounded down. */
export const toSeconds = (value: number, unit: TimeUnits): number =>
  Math.floor(value * secondsPerUnit[unit]);

/** Not rounded. */
export const toMilliseconds = (value: number, unit: TimeUnits = TimeUnits.Seconds): number =>
  value * 1000 * secondsPerUnit[unit];

const secondsPerUnit: Record<TimeUnits, number> = {
  milliseconds: MILLISECOND,
  seconds: SECOND,
  minutes: MINUTE,
  hours: HOUR,
  days: DAY,
};
