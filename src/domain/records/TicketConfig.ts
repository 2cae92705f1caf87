import type { TicketCalendarExpiryPeriod } from '@/domain/enumerations/TicketCalendarExpiryPeriod';
import type { TicketExpiryType } from '@/domain/enumerations/TicketExpiryType';

export type TicketConfig = {
  ticketOptions: TicketOption[];
  expiryOptions: TicketExpiryOption[];
  riderOptions: TicketOption[];
  /** By the names of ticket, expiry and rider option. Missing or 0: not sold. */
  cost: Record<string, Record<string, Record<string, number>>>;
};

/** Names are unique in their list. */
export type TicketOption = { name: string; description?: string };

/** A calendar period runs to its end in the organisation's zone; weeks begin on Monday. */
export type TicketExpiryOption = TicketOption &
  (
    | { type: typeof TicketExpiryType.Duration; durationSeconds: number }
    | { type: typeof TicketExpiryType.Calendar; period: TicketCalendarExpiryPeriod }
  );
