import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentProps } from 'react';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { Pathname } from '@/app/navigation/Pathname';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Journey } from '@/domain/records/Journey';
import { mappedRequest } from '../../../../test/mappedRequest';
import { RequestScreen } from './RequestScreen';

const mockNavigateToScreen = jest.fn();
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigateToScreen,
}));
jest.mock('./RequestCard', () => ({ RequestCard: () => null }));

const RIDE = { mode: 'onDemand', estimateId: 'estimate' };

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
])('after the ride, with a journey of $journey, the rider sees $path', async ({ legs, path }) => {
  const ride = mappedRequest();
  runInAction(() => {
    RequestStore.requestMap.set(ride.id, ride);
    JourneyStore.activeJourney = { legs } as unknown as Journey;
  });
  await render(<RequestScreen {...({} as ComponentProps<typeof RequestScreen>)} />, {
    wrapper: HomeRouter,
  });
  await act(async () =>
    runInAction(() => (RequestStore.requestMap.get(ride.id)!.status = 'completed')),
  );
  expect(mockNavigateToScreen).toHaveBeenLastCalledWith(path);
  RequestStore.clear();
});
