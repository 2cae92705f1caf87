/**
 * Whether a ticket expires after a length of time or by the calendar.
 */
export const TicketExpiryType = {
  Duration: 'duration',
  Calendar: 'calendar',
} as const;
export type TicketExpiryType = (typeof TicketExpiryType)[keyof typeof TicketExpiryType];
