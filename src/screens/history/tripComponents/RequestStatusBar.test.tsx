import { render, screen } from '@testing-library/react-native';
import type { Request } from '@/domain/records/Request';
import { RequestStatusBar } from './RequestStatusBar';

const NOW = Date.parse('2026-03-11T12:00Z') / 1000;

test.each([
  ['two minutes before the cut-off', 120, 3600, 'More details within 2 minutes'],
  ['just before that', 121, 7321, 'More details 2 hours before pickup'],
  ['past the cut-off', -300, 600, 'More details within 5 minutes'],
])('a search for a vehicle, %s', async (_, cutoff, pickup, text) => {
  jest.useFakeTimers({ now: NOW * 1000 });
  const request = {
    status: 'processing',
    matchCutoffTs: NOW + cutoff,
    requestedPickupTs: NOW + pickup,
  } as Request;
  await render(<RequestStatusBar request={request} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
