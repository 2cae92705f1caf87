import { TicketListTab } from '@/app/navigation/TicketListTab';
import { st } from '@/app/texts/st';
import { TicketStatus } from '@/domain/enumerations/TicketStatus';

export interface TicketState {
  /** Under which the ticket stands; null: under none. */
  tab: TicketListTab | null;
  /** What a press on it opens: the question whether its time may begin, or its face for the driver. */
  opens: 'activation' | 'face' | null;
  /** By the moving header a driver tells a valid ticket. */
  isValid: boolean;
  /** When it ends, or has ended. */
  describeEnd: ((values: { time: string }) => string) | null;
}

/** All that differs between tickets by their state. The list shows them in this order. */
export const ticketStates: Record<TicketStatus, TicketState> = {
  [TicketStatus.Active]: {
    tab: TicketListTab.Purchased,
    opens: 'face',
    isValid: true,
    describeEnd: st.tickets.expires,
  },
  [TicketStatus.Inactive]: {
    tab: TicketListTab.Purchased,
    opens: 'activation',
    isValid: false,
    describeEnd: null,
  },
  [TicketStatus.Expired]: {
    tab: TicketListTab.Expired,
    opens: null,
    isValid: false,
    describeEnd: st.tickets.expired,
  },
  [TicketStatus.Cancelled]: { tab: null, opens: null, isValid: false, describeEnd: null },
};
