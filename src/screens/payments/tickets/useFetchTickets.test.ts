import { act, renderHook } from '@testing-library/react-native';
import { buyTicket, listTickets } from '@/app/requests/tickets';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { buyTickets } from './buying/buyTickets';
import { TicketStore } from './TicketStore';
import { useFetchTickets } from './useFetchTickets';

jest.mock('@/app/requests/tickets');
jest.mock('@/app/errors/handleSilently');

const day = { id: 'day' } as TicketInstance;
const openList = async () => (await renderHook(useFetchTickets)).result.current;

test('who opens the list again where there is no network still has their tickets to show', async () => {
  const riderOptionMap = new Map([['Adult', 1]]);
  const order = { ticketOptionName: 'City', expiryOptionName: 'Week', riderOptionMap };
  const [ticketOptions, expiryOptions, riderOptions] = ['City', 'Week', 'Adult'].map((name) => [
    { name },
  ]);
  const cost = { City: { Week: { Adult: 250 } } };
  const week = { id: 'week' } as TicketInstance;
  jest.mocked(listTickets).mockResolvedValueOnce([day]);
  jest.mocked(buyTicket).mockResolvedValueOnce(week);
  const configuration = { ticketOptions, expiryOptions, riderOptions, cost };
  await buyTickets(configuration as unknown as TicketConfig, order as never, 'card');

  jest.mocked(listTickets).mockRejectedValueOnce(new Error());
  const list = await openList();
  await act(() => list.fetchTickets());
  expect(list).toMatchObject({ ticketInstances: [day, week], hasFailed: true });
});

test('a network that gives no answer hides the tickets for a moment, and changes none once the rider goes on', async () => {
  jest.useFakeTimers();
  TicketStore.setTickets([day]);
  let answer = (_: TicketInstance[]) => {};
  jest.mocked(listTickets).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const list = await openList();
  const reading = list.fetchTickets();
  expect(list.isLoading).toBe(true);
  jest.advanceTimersByTime(2000);
  expect(list.isLoading).toBe(false);

  list.cancel();
  const activated = { ...day, activatedTs: 1 };
  TicketStore.replace(activated);
  answer([day]);
  await reading;
  expect(list.ticketInstances).toEqual([activated]);
  jest.useRealTimers();
});
