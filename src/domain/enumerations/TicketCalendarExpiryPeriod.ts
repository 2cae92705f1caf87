/**
 * Calendar unit that sets a ticket's expiry, as opposed to a duration.
 */
export const TicketCalendarExpiryPeriod = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
} as const;
export type TicketCalendarExpiryPeriod =
  (typeof TicketCalendarExpiryPeriod)[keyof typeof TicketCalendarExpiryPeriod];
