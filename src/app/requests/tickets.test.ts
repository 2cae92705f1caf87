import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { startStandIn } from '../../../test/standIn';
import { activateTicket, buyTicket, listTickets } from './tickets';

let platform: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
  platform = await startStandIn();
});
afterAll(() => platform.close());
beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'full' });
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
});

const disturb = (method: string, path: string, effect: object) =>
  platform.control('POST', 'faults', { method, path, effect, times: 1 });

test('a ticket whose answer got lost counts as bought, as not bought, or as unknown', async () => {
  const methods = await platform.control<{ id: string; last4Digits?: string }[]>(
    'GET',
    'records/paymentMethods',
  );
  const paymentMethodId = methods.find(({ last4Digits }) => last4Digits === '4242')!.id;
  const held = await listTickets();
  const { ticketOption, expiryOption, riderOption } = held[0]!;
  const buy = (heldBefore: number) =>
    buyTicket({ ticketOption, expiryOption, riderOption, paymentMethodId }, heldBefore);

  await disturb('POST', 'ticketInstances', { refuse: true });
  await expect(buy(held.length)).rejects.not.toThrow(UncertainOutcomeError);
  await disturb('POST', 'ticketInstances', { lose: true });
  await buy(held.length);
  expect(await listTickets()).toHaveLength(held.length + 1);
  await disturb('POST', 'ticketInstances', { lose: true });
  await disturb('GET', 'ticketInstances', { refuse: true });
  await expect(buy(held.length + 1)).rejects.toThrow(UncertainOutcomeError);
});

test('a ticket that runs already opens, whatever became of the activation', async () => {
  const { id } = (await listTickets()).find(
    ({ activatedTs, cancelledTs }) => !activatedTs && !cancelledTs,
  )!;
  await disturb('POST', 'ticketInstances/*/activate', { refuse: true });
  await expect(activateTicket(id)).rejects.toThrow();
  await disturb('POST', 'ticketInstances/*/activate', { lose: true });
  const { activatedTs } = await activateTicket(id);
  expect(activatedTs).toBeGreaterThan(0);
  // The platform refuses this one.
  expect(await activateTicket(id)).toMatchObject({ id, activatedTs });
});
