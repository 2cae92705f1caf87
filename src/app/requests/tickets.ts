import { demandRecord } from '@/app/answers/demandRecord';
import { toUncertainCharge } from '@/app/errors/toUncertainCharge';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { ChangeOnce } from './ChangeOnce';
import { getReadingApi, getWritingApi } from './getApi';

/** All tickets that the rider ever bought, oldest first. */
export async function listTickets(): Promise<readonly TicketInstance[]> {
  const { id: riderId } = AuthenticatorHelper.getRider();
  const { data } = await getReadingApi().ticketInstance.list({ riderId }, true);
  return data;
}

const getTicket = async (id: string): Promise<TicketInstance> =>
  getReadingApi().ticketInstance.get(id);

type TicketKind = Pick<TicketInstance, 'ticketOption' | 'expiryOption' | 'riderOption'>;

const purchases = new ChangeOnce<TicketInstance>();

/**
 * Buys one ticket. `held` are all that the rider has: one that an earlier try bought, though no
 * answer came, is among them by now, and isn't paid for again.
 */
export async function buyTicket(
  order: TicketKind & { paymentMethodId: string },
  held: readonly TicketInstance[],
): Promise<TicketInstance> {
  const { id: riderId } = AuthenticatorHelper.getRider();
  const purpose = getPurpose(order);
  // One that the platform has cancelled, as when its payment failed in the end, is none.
  const filter = (tickets: readonly TicketInstance[]) =>
    tickets.filter((ticket) => !ticket.cancelledTs && getPurpose(ticket) === purpose);

  return (
    purchases.takeLate(purpose, filter(held)) ??
    purchases.send(
      {
        purpose,
        list: async () => filter(await listTickets()),
        send: async () =>
          demandRecord(await getWritingApi().ticketInstance.post({ riderId, ...order })),
        explainUnknown: toUncertainCharge,
      },
      held,
    )
  );
}

/** For when the rider sees their tickets: from then on, another of the same kind is one more. */
export const noteTicketsShown = (tickets: readonly TicketInstance[]): void =>
  purchases.noteShown((purpose) => tickets.filter((ticket) => getPurpose(ticket) === purpose));

const getPurpose = ({ ticketOption, expiryOption, riderOption }: TicketKind): string =>
  JSON.stringify([
    AuthenticatorHelper.userId,
    ...[ticketOption, expiryOption, riderOption].map(({ name }) => name),
  ]);

/** Starts the ticket's time, and answers the ticket as it then is. */
export async function activateTicket(id: string): Promise<TicketInstance> {
  try {
    await getWritingApi().ticketInstance.activateTicket(id);
  } catch (error) {
    // The ticket may run all the same: when the answer got lost, and when an earlier one did, after
    // which the platform refuses another try.
    const ticket = await getTicket(id).catch(() => null);
    if (!ticket?.activatedTs || ticket.cancelledTs) throw error;
    return ticket;
  }
  return getTicket(id);
}
