import { fireEvent, render, screen } from '@testing-library/react-native';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { mappedRequest } from '../../../../test/mappedRequest';
import type { BookedTrip } from './ReturnTripScreen';
import { ReturnTripScreenView } from './ReturnTripScreenView';

const mockNavigateToScreen = jest.fn();
jest.mock('@/device/calendar');
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigateToScreen,
}));
const mockDrawMap = jest.fn();
jest.mock('./ReturnTripMap', () => ({ ReturnTripMap: () => mockDrawMap() ?? null }));

const placeCalled = (name: string) =>
  ({ type: AutoSuggestType.Place, key: name, name, searchKey: name }) as AutoSuggestion;
const { getSearchField, setAutoSuggestion, populateOriginDestinationFromPrevious } =
  SearchScreenStore;

const handleGoBack = jest.fn();
const open = async (destination: string | null) => {
  const window = { ts: 6400, minTs: 6400, maxTs: 6400 };
  const request = mappedRequest({ estimatedPickupTime: window, estimatedDropoffTime: window });
  SearchScreenStore.clear();
  setAutoSuggestion(placeCalled('Home'), 'origin');
  setAutoSuggestion(destination ? placeCalled(destination) : null, 'destination');
  await render(
    <ReturnTripScreenView
      trip={{ request, estimate: request, journey: null, userInput: null } as unknown as BookedTrip}
      handleGoBack={handleGoBack}
      handleNavigateScheduledTrips={jest.fn()}
      handleNavigateSetProfile={jest.fn()}
    />,
  );
};
beforeEach(() => jest.clearAllMocks());

test('the way back begins where the booked trip ends', async () => {
  await open('Library');
  await fireEvent.press(screen.getByText('Book a Return Trip'));
  expect(handleGoBack).toHaveBeenCalledTimes(1);
  expect(mockNavigateToScreen).toHaveBeenCalledWith('/estimate/confirm-origin', {
    state: {
      estimateInput: expect.objectContaining({
        requestedPickupAddress: 'Library',
        requestedDropoffAddress: 'Home',
        estimatedPickupTime: 10_000,
      }),
    },
  });

  // What the ride options fall back on when the rider goes back from them.
  populateOriginDestinationFromPrevious();
  expect(getSearchField('origin').selectedSuggestion?.name).toBe('Library');
});

test('the day is that on which the vehicle comes, not the one that was asked for', async () => {
  await open('Library');
  expect(screen.getByText(/Jan 1970$/)).toBeOnTheScreen();
});

test('a trip that can’t be drawn on the map is told all the same', async () => {
  mockDrawMap.mockImplementation(() => {
    throw new Error('No ride after two walks');
  });
  await open('Library');
  expect(screen.getByText('Book a Return Trip')).toBeOnTheScreen();
  mockDrawMap.mockReset();
});

test('another trip begins there, too, and goes anywhere', async () => {
  await open('Library');
  await fireEvent.press(screen.getByText('Book Another Trip'));
  expect(mockNavigateToScreen).toHaveBeenCalledWith('/search');
  expect(getSearchField('origin').selectedSuggestion?.name).toBe('Library');
  expect(getSearchField('destination').selectedSuggestion).toBeNull();
});

test.each(['Book a Return Trip', 'Book Another Trip'])(
  'without a known end of the trip "%s" just closes the screen',
  async (button) => {
    await open(null);
    await fireEvent.press(screen.getByText(button));
    expect(handleGoBack).toHaveBeenCalledTimes(1);
    expect(mockNavigateToScreen).not.toHaveBeenCalled();
  },
);
