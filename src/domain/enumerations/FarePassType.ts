/**
 * What a fare pass is measured by: time, the calendar or stored value.
 */
export const FarePassType = {
  TimeBased: 'timeBased',
  CalendarBased: 'calendarBased',
  StoredValue: 'storedValue',
} as const;
export type FarePassType = (typeof FarePassType)[keyof typeof FarePassType];
