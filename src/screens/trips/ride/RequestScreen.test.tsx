import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentProps, PropsWithChildren } from 'react';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { Pathname } from '@/app/navigation/Pathname';
import { getActiveJourney } from '@/app/requests/journeys';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey } from '@/domain/records/Journey';
import { mappedRequest } from '../../../../test/mappedRequest';
import { RequestScreen } from './RequestScreen';

const mockNavigateToScreen = jest.fn();
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigateToScreen,
}));
jest.mock('./RequestCard', () => {
  const { createElement } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return { RequestCard: () => createElement(View, { testID: 'card' }) };
});
jest.mock('@/app/requests/journeys');

afterEach(() => RequestStore.clear());

const RIDE = { mode: 'onDemand', estimateId: 'estimate' };

const AtTheRide = ({ children }: PropsWithChildren) => (
  <HomeRouter initialEntries={[Pathname.RequestActive]}>{children}</HomeRouter>
);

test.each([
  { journey: 'none', legs: [], path: Pathname.RequestLastCompleted },
  {
    journey: 'a bus and the ride',
    legs: [{ mode: 'bus' }, RIDE],
    path: Pathname.RequestLastCompleted,
  },
  {
    journey: 'the ride and a bus',
    legs: [RIDE, { mode: 'bus' }],
    path: Pathname.JourneyInProgress,
  },
  {
    journey: 'the ride and a bus, of which a phone in a pocket hasn’t heard',
    legs: [RIDE, { mode: 'bus' }],
    isHeld: false,
    path: Pathname.JourneyInProgress,
  },
])('after the ride, with a journey of $journey, the rider sees $path', async (row) => {
  const { legs, isHeld = true, path } = row;
  const ride = mappedRequest();
  const journey = { legs } as unknown as Journey;
  jest
    .mocked(getActiveJourney)
    .mockResolvedValueOnce(isHeld ? [journey] : [])
    .mockResolvedValue([journey]);
  await JourneyStore.refreshActiveRequest();
  runInAction(() => RequestStore.requestMap.set(ride.id, ride));
  await render(<RequestScreen {...({} as ComponentProps<typeof RequestScreen>)} />, {
    wrapper: AtTheRide,
  });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await act(async () =>
    runInAction(() => (RequestStore.requestMap.get(ride.id)!.status = 'completed')),
  );
  expect(mockNavigateToScreen).toHaveBeenLastCalledWith(path);
  jest.restoreAllMocks();
});

test.each([
  { status: RequestStatus.Completed, card: 'stays until the next screen is there' },
  { status: RequestStatus.Cancelled, card: 'goes at once' },
  { status: RequestStatus.NoDriversAvailable, card: 'goes at once' },
])('the card of a ride that is $status $card', async ({ status, card }) => {
  const ride = mappedRequest();
  runInAction(() => RequestStore.requestMap.set(ride.id, ride));
  await render(<RequestScreen {...({} as ComponentProps<typeof RequestScreen>)} />, {
    wrapper: AtTheRide,
  });
  expect(screen.queryAllByTestId('card')).toHaveLength(1);
  await act(async () => runInAction(() => (RequestStore.requestMap.get(ride.id)!.status = status)));
  expect(screen.queryAllByTestId('card')).toHaveLength(card.startsWith('stays') ? 1 : 0);
});
