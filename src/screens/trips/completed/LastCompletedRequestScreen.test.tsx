/*
 * Runs the screen on a store that holds a single completed ride, and checks when it asks for a
 * review, when it shows the way to walk and when it leads home. Navigation is mocked, so going
 * home shows as a call with '/'.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { TipHelper } from '@/app/tips/TipHelper';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { mappedRequest } from '../../../../test/mappedRequest';
import { LastCompletedRequestScreen } from './LastCompletedRequestScreen';

const mockNavigate = jest.fn();
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigate,
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
// The screen asks this before it reports that the rider can tip. Here the answer is yes.
jest.spyOn(TipHelper, 'checkRiderCanTip').mockResolvedValue(true);

const openReview = jest.fn();
/**
 * Replaces the whole map, so no ride of an earlier test can be taken for the last completed one.
 */
const draw = async (fields: Partial<Request>) => {
  const request = mappedRequest({ status: RequestStatus.Completed, ...fields });
  runInAction(() => RequestStore.requestMap.replace([['ride', request]]));
  render(
    <LastCompletedRequestScreen
      handleNavigateReview={openReview}
      handleNavigateEmissionsDetails={() => {}}
    />,
  );
  // Lets the answer about the tip arrive and be stored. Otherwise canRiderTip could still be false
  // when a thumb is pressed.
  await act(async () => {});
};
/**
 * The requested and the scheduled drop-off agree, so there is nothing left to walk unless a test
 * changes one of them.
 */
const station = { requestedDropoffAddress: 'Station', scheduledDropoffAddress: 'Station' };

// Clears the recorded calls but keeps the implementations, so the tip check goes on answering yes.
beforeEach(() => jest.clearAllMocks());

test('a thumb opens the review; once that is sent, home shows', async () => {
  // Without a scheduled pickup the title falls back to the general one, 'Review Ride'.
  await draw({ ...station, shouldRiderReview: true, scheduledPickupTs: null });
  fireEvent.press(screen.getByLabelText('Thumbs up'));
  expect(ReviewStore.rating).toBe('positive');
  expect(openReview.mock.calls[0][0]).toMatchObject({
    title: 'Review Ride',
    canRiderTip: true,
    request: { id: 'ride' },
  });
  expect(mockNavigate).not.toHaveBeenCalled();

  // With the review done and both addresses equal, nothing keeps the screen open, and its effect
  // goes home.
  await act(async () =>
    RequestStore.updateRequestOptimistically('ride', { shouldRiderReview: false }),
  );
  expect(mockNavigate).toHaveBeenCalledWith('/');
});

test('a reviewed ride still tells the way from where the vehicle let the rider out', async () => {
  // No review is due, but 'Corner' is not 'Station': the walk alone keeps the screen open.
  await draw({ ...station, scheduledDropoffAddress: 'Corner', shouldRiderReview: false });
  expect(screen.getByText('Station')).toBeTruthy();
  expect(screen.getByText('Walk 2 min to')).toBeTruthy();
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('a reviewed ride that stopped at the destination’s door leads home', async () => {
  // The addresses differ as texts, yet with this short walk the ride counts as having reached its
  // destination.
  const atTheDoor = { scheduledDropoffAddress: 'Station Street', dropoffWalkingDuration: 5 };
  await draw({ ...station, ...atTheDoor, shouldRiderReview: false });
  expect(mockNavigate).toHaveBeenCalledWith('/');
});
