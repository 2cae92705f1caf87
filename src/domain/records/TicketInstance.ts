import type { TicketExpiryOption, TicketOption } from './TicketConfig';

/** A ticket that the rider holds. Its state follows from the three times. */
export type TicketInstance = {
  id: string;
  ticketOption: TicketOption;
  expiryOption: TicketExpiryOption;
  riderOption: TicketOption;
  activatedTs: number | null;
  expiryTs: number | null;
  cancelledTs: number | null;
};
