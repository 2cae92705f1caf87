/** What a chosen time means: to leave or to arrive then, or to leave at once. */
export const EstimateScheduleOptions = {
  Now: 'now',
  Leave: 'leave',
  Arrive: 'arrive',
} as const;
export type EstimateScheduleOptions =
  (typeof EstimateScheduleOptions)[keyof typeof EstimateScheduleOptions];
