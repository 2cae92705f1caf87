import { act, render, screen } from '@testing-library/react-native';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { Time } from '@/domain/time/Time';
import { TicketInstanceActivated } from './TicketInstanceActivated';

test('a ticket that ran out in the pocket doesn’t look valid when it comes out', async () => {
  jest.useFakeTimers();
  const now = Time.getNowTs();
  const option = { name: 'Adult' };
  const times = { activatedTs: now, expiryTs: now + 5400, cancelledTs: null };
  const ticket = { ...times, ticketOption: option, riderOption: option, expiryOption: option };
  await render(
    <TicketInstanceActivated
      imageUrl={null}
      ticketInstance={ticket as unknown as TicketInstance}
    />,
  );
  expect(screen.getByText(/^Expires/)).toBeOnTheScreen();
  // Timers stand still there.
  jest.setSystemTime(Date.now() + 7_200_000);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText(/^Expired/)).toBeOnTheScreen();
});
