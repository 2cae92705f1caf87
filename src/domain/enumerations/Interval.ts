/**
 * Units of time as strings, running from the minute up to the month.
 */
export const Interval = {
  Minute: 'minutes',
  Hour: 'hour',
  Day: 'day',
  Week: 'week',
  Month: 'month',
} as const;
export type Interval = (typeof Interval)[keyof typeof Interval];
