import { makeAutoObservable } from 'mobx';
import { useState } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { listTickets, noteTicketsShown } from '@/app/requests/tickets';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { TicketStore } from './TicketStore';

/**
 * The rider's tickets, for as long as the screen is open. Call it in an observer. It fetches nothing
 * by itself.
 */
export function useFetchTickets() {
  const [tickets] = useState(() => new FetchedTickets());
  return tickets;
}

/** A driver who asks for a ticket can't wait until a dead network counts as one. */
const PATIENCE_MS = 2000;

class FetchedTickets {
  /** True from the start: until the first answer nobody knows whether there are any. */
  isLoading = true;
  hasFailed = false;
  private readonly latest = new LatestRiderCall();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Oldest first. They stay while they are fetched anew, and when that fails. */
  get ticketInstances(): readonly TicketInstance[] {
    return TicketStore.tickets;
  }

  async fetchTickets(): Promise<void> {
    const isWanted = this.latest.begin();
    this.isLoading = true;
    const patience = setTimeout(() => isWanted() && this.showHeld(), PATIENCE_MS);
    try {
      const tickets = await listTickets();
      if (isWanted()) this.settle(tickets);
    } catch (error) {
      if (isWanted()) this.settle();
      handleSilently(error);
    } finally {
      clearTimeout(patience);
    }
  }

  /** For a rider who goes on: what is on its way is older than what they do next. */
  cancel(): void {
    this.latest.cancel();
  }

  private showHeld(): void {
    this.isLoading = this.ticketInstances.length === 0;
  }

  private settle(tickets?: readonly TicketInstance[]): void {
    if (tickets) {
      noteTicketsShown(tickets);
      TicketStore.setTickets(tickets);
    }
    this.hasFailed = !tickets;
    this.isLoading = false;
  }
}
