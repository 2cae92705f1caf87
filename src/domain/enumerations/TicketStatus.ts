/** The platform doesn't send it: `TicketStatusHelper` works it out from a ticket's times. */
export const TicketStatus = {
  Active: 'active',
  Inactive: 'inactive',
  Cancelled: 'cancelled',
  Expired: 'expired',
} as const;
export type TicketStatus = (typeof TicketStatus)[keyof typeof TicketStatus];
