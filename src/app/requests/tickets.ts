import { demandRecord } from '@/app/answers/demandRecord';
import { handleSilently } from '@/app/errors/handleSilently';
import { toUncertainCharge } from '@/app/errors/toUncertainCharge';
import { isId, isText, recordWith } from '@/app/persistence/storedFields';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { ChangeOnce } from './ChangeOnce';
import { getReadingApi, getWritingApi } from './getApi';
import { sendChange } from './sendChange';

/** All tickets that the rider ever bought, oldest first. */
export async function listTickets(): Promise<readonly TicketInstance[]> {
  const { id: riderId } = AuthenticatorHelper.getRider();
  const { data } = await getReadingApi().ticketInstance.list({ riderId }, true);
  return data;
}

const isOption = recordWith({ name: isText });
const isTicket = recordWith({
  id: isId,
  ticketOption: isOption,
  expiryOption: isOption,
  riderOption: isOption,
});

const getTicket = async (id: string): Promise<TicketInstance> =>
  demandRecord(await getReadingApi().ticketInstance.get(id), isTicket);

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
          demandRecord(await getWritingApi().ticketInstance.post({ riderId, ...order }), isTicket),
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
    AuthenticatorHelper.accountId,
    ...[ticketOption, expiryOption, riderOption].map(({ name }) => name),
  ]);

/**
 * Starts the ticket's time, and answers the ticket as it then is: as `expected` when its record can't
 * be read, because the driver waits.
 */
export const activateTicket = (expected: TicketInstance): Promise<TicketInstance> =>
  sendChange(
    async () => {
      await getWritingApi().ticketInstance.activateTicket(expected.id);
      return (await findRunningTicket(expected.id).catch(handleSilently)) ?? expected;
    },
    () => findRunningTicket(expected.id),
  );

async function findRunningTicket(id: string): Promise<TicketInstance | null> {
  const ticket = await getTicket(id);
  return ticket.activatedTs && !ticket.cancelledTs ? ticket : null;
}
