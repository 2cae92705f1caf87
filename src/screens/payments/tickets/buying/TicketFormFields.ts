/** The order that the rider puts together. */
export interface TicketFormFields {
  ticketOptionName?: string;
  expiryOptionName?: string;
  /** How many tickets for each rider option on offer, in their order. */
  riderOptionMap?: ReadonlyMap<string, number>;
}
