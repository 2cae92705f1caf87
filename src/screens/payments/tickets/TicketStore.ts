import { makeAutoObservable, observableRef } from 'mobx';
import type { TicketInstance } from '@/domain/records/TicketInstance';

/**
 * The rider's tickets as the platform last told them. They outlast their screen: drivers also ask for them
 * where there is no network.
 */
class TicketStoreClass {
  /** Oldest first. */
  tickets: readonly TicketInstance[] = [];

  constructor() {
    makeAutoObservable(this, { tickets: observableRef }, { autoBind: true });
  }

  setTickets(tickets: readonly TicketInstance[]): void {
    this.tickets = tickets;
  }

  /** For a ticket that has changed since. */
  replace(changed: TicketInstance): void {
    this.tickets = this.tickets.map((ticket) => (ticket.id === changed.id ? changed : ticket));
  }

  clear(): void {
    this.tickets = [];
  }
}

export const TicketStore = new TicketStoreClass();
