/**
 * Gives the ticket list's tabs as values and as a union type.
 */
export const TicketListTab = {
  Purchased: 'purchased',
  Expired: 'expired',
} as const;
export type TicketListTab = (typeof TicketListTab)[keyof typeof TicketListTab];
