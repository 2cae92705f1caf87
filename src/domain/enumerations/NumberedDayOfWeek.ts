/** Counts from Sunday, and leads back from each number to its name. */
export const NumberedDayOfWeek = {
  Sunday: 0,
  Monday: 1,
  Tuesday: 2,
  Wednesday: 3,
  Thursday: 4,
  Friday: 5,
  Saturday: 6,
  0: 'Sunday',
  1: 'Monday',
  2: 'Tuesday',
  3: 'Wednesday',
  4: 'Thursday',
  5: 'Friday',
  6: 'Saturday',
} as const;
export type NumberedDayOfWeek = Extract<
  (typeof NumberedDayOfWeek)[keyof typeof NumberedDayOfWeek],
  number
>;
