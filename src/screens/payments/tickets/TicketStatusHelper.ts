import { TicketStatus } from '@/domain/enumerations/TicketStatus';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { Time } from '@/domain/time/Time';

type TicketTimes = Pick<TicketInstance, 'activatedTs' | 'expiryTs' | 'cancelledTs'>;

export class TicketStatusHelper {
  /** As of now: a ticket runs out by the clock alone. */
  static getTicketStatus({ activatedTs, expiryTs, cancelledTs }: TicketTimes): TicketStatus {
    if (cancelledTs) return TicketStatus.Cancelled;
    if (!activatedTs && !expiryTs) return TicketStatus.Inactive;
    const isOver = !!activatedTs && !!expiryTs && expiryTs < Time.getNowTs();
    return isOver ? TicketStatus.Expired : TicketStatus.Active;
  }

  static filterByStatus<Ticket extends TicketTimes>(
    ticketInstances: readonly Ticket[],
    status: TicketStatus,
  ): Ticket[] {
    return ticketInstances.filter(
      (ticket) => TicketStatusHelper.getTicketStatus(ticket) === status,
    );
  }
}
