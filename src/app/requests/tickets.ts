import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { getReadingApi, getWritingApi } from './getApi';
import { isOutcomeUnknown } from './isOutcomeUnknown';

/** All tickets that the rider ever bought, oldest first. */
export async function listTickets(): Promise<readonly TicketInstance[]> {
  const { id: riderId } = AuthenticatorHelper.getRider();
  const { data } = await getReadingApi().ticketInstance.list({ riderId }, true);
  return data;
}

export const getTicket = async (id: string): Promise<TicketInstance> =>
  getReadingApi().ticketInstance.get(id);

interface TicketOrder extends Pick<
  TicketInstance,
  'ticketOption' | 'expiryOption' | 'riderOption'
> {
  paymentMethodId: string;
}

/**
 * Buys one ticket. `heldBefore` is how many tickets the rider had: when the answer gets lost, one
 * more than that tells that it was bought.
 */
export async function buyTicket(order: TicketOrder, heldBefore: number): Promise<void> {
  const { id: riderId } = AuthenticatorHelper.getRider();
  try {
    await getWritingApi().ticketInstance.post({ riderId, ...order });
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error;

    const { paymentErrorTitle, paymentErrorChargeUnknown } = st.payments;
    const tickets = await listTickets().catch(() => {
      throw new UncertainOutcomeError(paymentErrorTitle(), paymentErrorChargeUnknown(), error);
    });
    if (tickets.length <= heldBefore) throw error;
  }
}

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
