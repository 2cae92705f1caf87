import { makeAutoObservable, observableRef } from 'mobx';
import { useState } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { listTickets, noteTicketsShown } from '@/app/requests/tickets';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { TicketInstance } from '@/domain/records/TicketInstance';

/**
 * The rider's tickets, for as long as the screen is open. Call it in an observer. It fetches nothing
 * by itself.
 */
export function useFetchTickets() {
  const [tickets] = useState(() => new FetchedTickets());
  return tickets;
}

class FetchedTickets {
  /** Oldest first. They stay while they are fetched anew, and when that fails. */
  ticketInstances: readonly TicketInstance[] = [];
  /** True from the start: until the first answer nobody knows whether there are any. */
  isLoading = true;
  hasFailed = false;
  private readonly latest = new LatestRiderCall();

  constructor() {
    makeAutoObservable(this, { ticketInstances: observableRef }, { autoBind: true });
  }

  async fetchTickets(): Promise<void> {
    const isWanted = this.latest.begin();
    this.isLoading = true;
    try {
      const tickets = await listTickets();
      if (isWanted()) this.settle(tickets);
    } catch (error) {
      if (isWanted()) this.settle();
      handleSilently(error);
    }
  }

  /** For the rider who comes back to the list and can't be told it anew. */
  keepTicket(changed: TicketInstance): void {
    this.ticketInstances = this.ticketInstances.map((ticket) =>
      ticket.id === changed.id ? changed : ticket,
    );
  }

  private settle(tickets?: readonly TicketInstance[]): void {
    if (tickets) noteTicketsShown(tickets);
    this.ticketInstances = tickets ?? this.ticketInstances;
    this.hasFailed = !tickets;
    this.isLoading = false;
  }
}
