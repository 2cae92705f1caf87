/*
 * Covers buying and activating tickets when the platform refuses, answers too late or not at all.
 * `prepareOrder` copies the options of a ticket already held, so order and ticket share one
 * purpose, and the function it returns lists the tickets anew for each purchase. That fresh list
 * is how `buyTicket` recognises a ticket from an earlier try that went unanswered.
 */
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { shareStandIn } from '../../../test/standIn';
import { activateTicket, buyTicket, listTickets, noteTicketsShown } from './tickets';

const platform = shareStandIn();
beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'full' });
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
});

/**
 * The assertion relies on the 'full' seed holding a ticket neither activated nor cancelled.
 */
const findInactiveTicket = async () =>
  (await listTickets()).find(({ activatedTs, cancelledTs }) => !activatedTs && !cancelledTs)!;

async function prepareOrder() {
  const methods = await platform.control<{ id: string; last4Digits?: string }[]>(
    'GET',
    'records/paymentMethods',
  );
  const paymentMethodId = methods.find(({ last4Digits }) => last4Digits === '4242')!.id;
  const [held] = await listTickets();
  const { ticketOption, expiryOption, riderOption } = held!;
  const order = { ticketOption, expiryOption, riderOption, paymentMethodId };
  return async () => buyTicket(order, await listTickets());
}

test('a ticket whose answer got lost counts as bought, as not bought, or as unknown', async () => {
  const buy = await prepareOrder();
  const { length } = await listTickets();
  await platform.disturb('POST', 'ticketInstances', { refuse: true });
  await expect(buy()).rejects.not.toThrow(UncertainOutcomeError);
  await platform.disturb('POST', 'ticketInstances', { lose: true });
  await buy();
  expect(await listTickets()).toHaveLength(length + 1);

  await platform.disturb('POST', 'ticketInstances', { lose: true });
  // Meant for the list read after the post. `buy` also lists the tickets beforehand, and if that
  // read failed, nothing would be posted and no uncertain outcome could arise.
  await platform.disturb('GET', 'ticketInstances', { refuse: true }, 1);
  await expect(buy()).rejects.toThrow(UncertainOutcomeError);
  // The next try finds the ticket.
  await buy();
  // Two more in all: one from the lost answer that was found at once, one from the uncertain try.
  // The last `buy` added none.
  expect(await listTickets()).toHaveLength(length + 2);
});

test('a ticket that comes late is not paid for again, until the rider has seen it', async () => {
  const buy = await prepareOrder();
  // Drops the `id` but keeps the options, so the late record is a ticket of its own with the same
  // purpose as the order.
  const [{ id: _, ...late }] = (await listTickets()) as [TicketInstance];
  const failLate = async (outcome = {}) => {
    // The purchase fails while no new ticket is listed. The record is created afterwards, as if
    // the platform had finished late.
    await platform.disturb('POST', 'ticketInstances', { status: 504 });
    await expect(buy()).rejects.toThrow();
    return platform.control<TicketInstance>('POST', 'records/ticketInstances', {
      ...late,
      ...outcome,
    });
  };
  const { id } = await failLate();
  expect(await buy()).toMatchObject({ id });
  // A late ticket answers for one purchase; the next `buy` is a new one.
  expect(await buy()).not.toMatchObject({ id });

  const seen = await failLate();
  // Once shown, the late ticket no longer stands for the failed try, so `buy` pays for another.
  noteTicketsShown(await listTickets());
  expect(await buy()).not.toMatchObject({ id: seen.id });

  // `buyTicket` filters out cancelled tickets, so this one can't pass for the purchase.
  const cancelled = await failLate({ cancelledTs: 1 });
  expect(await buy()).not.toMatchObject({ id: cancelled.id });
});

test.each([{ refuse: true }, { body: 'empty' }, { body: 'id' }])(
  'an activated ticket runs, also when its record suffers from %j',
  async (effect) => {
    const ticket = await findInactiveTicket();
    const expected = { ...ticket, activatedTs: 1, expiryTs: 2 };
    // Activation itself succeeds, but reading the record back fails. `activateTicket` swallows
    // that and answers `expected`, told apart by its made-up times 1 and 2.
    await platform.disturb('GET', 'ticketInstances/*', effect);
    expect(await activateTicket(expected)).toEqual(expected);
  },
);

test('a ticket that runs already opens, whatever became of the activation', async () => {
  const ticket = await findInactiveTicket();
  const { id } = ticket;
  // The look reads a ticket without `activatedTs`, gives null, and the refusal is thrown.
  await platform.disturb('POST', 'ticketInstances/*/activate', { refuse: true });
  await expect(activateTicket(ticket)).rejects.toThrow();
  await platform.disturb('POST', 'ticketInstances/*/activate', { lose: true });
  const { activatedTs } = await activateTicket(ticket);
  expect(activatedTs).toBeGreaterThan(0);
  // The platform refuses this one.
  expect(await activateTicket(ticket)).toMatchObject({ id, activatedTs });
});
