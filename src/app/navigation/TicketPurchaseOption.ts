/** The choices of a ticket purchase, each with a sheet of its own. */
export const TicketPurchaseOption = {
  TicketOption: 'TicketOption',
  ExpiryOption: 'ExpiryOption',
  RiderOption: 'RiderOption',
  Purchase: 'Purchase',
} as const;
export type TicketPurchaseOption = (typeof TicketPurchaseOption)[keyof typeof TicketPurchaseOption];
