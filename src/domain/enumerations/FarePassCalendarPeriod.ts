/**
 * Calendar period that a fare pass runs for; monthly is the one choice.
 */
export const FarePassCalendarPeriod = {
  Monthly: 'monthly',
} as const;
export type FarePassCalendarPeriod =
  (typeof FarePassCalendarPeriod)[keyof typeof FarePassCalendarPeriod];
