import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { NavigationStackRoot } from './NavigationStackRoot';

const { navigationRef } = RootNavigation;
const setScreen = jest.spyOn(AnalyticsHelper, 'setScreen').mockResolvedValue();

const open = (name: string, params?: object) =>
  act(async () => navigationRef.dispatch(CommonActions.navigate(name, params)));
const getOpenRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(async () => {
  // No transition runs while a test looks.
  jest.useFakeTimers();
  await render(
    <HomeRouter>
      <NavigationStackRoot isLoggedIn />
    </HomeRouter>,
  );
  setScreen.mockClear();
});

test('home closes what lies above it', async () => {
  await open(ScreenName.GroupScheduledTripsList);
  await open(ScreenName.RequestCancellation, { requestId: 'ride' });
  await open(ScreenName.RootHome);
  expect(getOpenRoutes()).toEqual([ScreenName.RootHome]);
});

test('the way back home closes what lies above it, save what the rider must answer', async () => {
  await open(ScreenName.GroupScheduledTripsList);
  await open(ScreenName.GroupAccount, { screen: ScreenName.Help, params: {} });
  await act(async () => RootNavigation.returnToHome());
  expect(getOpenRoutes()).toEqual([ScreenName.RootHome]);

  const announcement = { id: 'snow', title: 'Snow', description: '' };
  await open(ScreenName.AcknowledgeableAnnouncementModal, { announcement });
  await act(async () => RootNavigation.returnToHome());
  expect(getOpenRoutes()).toHaveLength(2);
});

test('a change of screen counts as a view, by the innermost name', async () => {
  await open(ScreenName.GroupAccount, { screen: ScreenName.Account, params: {} });
  setScreen.mockRejectedValueOnce(new Error('No statistics'));
  await open(ScreenName.GroupAccount, { screen: ScreenName.Help, params: {} });
  await open(ScreenName.GroupAccount, { screen: ScreenName.Help, params: { again: true } });
  expect(setScreen.mock.calls).toEqual([['Account'], ['Help'], ['Help']]);
});

test('a fleet that asks for consent is named in the header', async () => {
  const fleets = new Map([
    ['a', { name: 'Red Cabs' }],
    ['b', { name: 'Blue Cabs' }],
  ]);
  await open(ScreenName.FleetAgreementModal, { fleets, progress: { index: 1, length: 2 } });
  expect(screen.getByText('Ride with Blue Cabs')).toBeOnTheScreen();
});

test('an unfinished profile has no way back', async () => {
  await open(ScreenName.GroupAccount, { screen: 'SetProfile', params: { isOnboarding: false } });
  expect(screen.getAllByLabelText('Back Button')).toHaveLength(1);
  await open(ScreenName.GroupAccount, { screen: 'SetProfile', params: { isOnboarding: true } });
  expect(screen.queryAllByLabelText('Back Button')).toHaveLength(0);
});
