/** A service's rule for moving the times of scheduled requests. */
export const ScheduledRequestFlexWindowType = {
  AutomaticUsingSearchFlex: 'automaticUsingSearchFlex',
  ManualWithNegotiation: 'manualWithNegotiation',
} as const;
export type ScheduledRequestFlexWindowType =
  (typeof ScheduledRequestFlexWindowType)[keyof typeof ScheduledRequestFlexWindowType];
