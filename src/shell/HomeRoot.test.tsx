import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import { HostStore } from '@/app/hosts/HostStore';
import { HomePath } from '@/app/navigation/HomePath';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { Pathname } from '@/app/navigation/Pathname';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { backButton } from '@/device/backButton';
import { HomeRoot } from '@/screens/home/HomeRoot';
import { mapDouble } from '../../test/mapDouble';
import { shareStandIn } from '../../test/standIn';
import { setStoreLists } from './storeLists';

jest.mock('@/device/credentialStore', () => ({
  credentialStore: { read: async () => null, write: async () => {} },
}));
jest.mock('@/device/locationService', () => {
  const coords = { latitude: 49.27, longitude: -123.1 };
  return {
    locationService: {
      getPermission: async () => ({ granted: true, canAskAgain: true }),
      isSwitchedOn: async () => true,
      getPosition: async () => ({ coords, timestamp: 0 }),
      watchPosition: async () => ({ remove: () => {} }),
    },
  };
});

const platform = shareStandIn();
const onRender = jest.fn();
const backListeners: (() => boolean)[] = [];

beforeAll(async () => {
  HostStore.setHost(platform.global);
  setStoreLists();
});

beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  const { organizationId } = AuthenticatorHelper.parseJwt(await platform.signIn());
  await AuthenticatorHelper.fetchOrganizationData(String(organizationId));
  await AuthenticatorHelper.fetchUserData();
  mapDouble.reset();
  jest.spyOn(backButton, 'subscribe').mockImplementation((listener) => {
    backListeners.push(listener);
    return () => void backListeners.splice(backListeners.indexOf(listener), 1);
  });
});
afterEach(() => PersistentStoreManager.clearStores());

const Stack = createStackNavigator();
const navigationRef = createNavigationContainerRef<Record<string, { onFinish: () => void }>>();
const open = async () => {
  await render(
    <HomeRouter>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={ScreenName.RootHome}>
            {() => (
              <Profiler id="home" onRender={onRender}>
                <HomeRoot />
              </Profiler>
            )}
          </Stack.Screen>
          <Stack.Screen name={ScreenName.Onboarding}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </HomeRouter>,
  );
  await waitFor(() => expect(RequestStore.isLoaded).toBe(true), { timeout: 10_000 });
  // The first refresh has ended once the app asks nothing more.
  for (let known = -1, count = 0; count !== known;) {
    known = count;
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    count = (await platform.control<unknown[]>('GET', 'calls')).length;
  }
};
// Screen readers pass over the map.
const onMap = (testID: string) => screen.queryAllByTestId(testID, { includeHiddenElements: true });
const go = (path: string) => act(async () => HomePath.navigate?.(path));
const pressBack = () => act(async () => backListeners.some((listener) => listener()));

test('a refresh that brings nothing new draws nothing anew, also while a ride is under way', async () => {
  const { id } = await platform.control<{ id: string }>('POST', 'rides');
  await open();
  screen.getByTestId('activeRequestInfoBar');
  expect(onMap('polygon').length).toBeGreaterThan(0);

  onRender.mockClear();
  await act(() => AuthenticatorHelper.refreshStoreData());
  await act(() => RequestStore.refreshActiveRequest());
  expect(onRender).not.toHaveBeenCalled();

  await platform.control('POST', `requests/${id}/status`, { status: 'arriving' });
  await act(() => RequestStore.refreshActiveRequest());
  screen.getByText('Driver is arriving');
  expect(onRender).toHaveBeenCalled();
});

test('the running ride shows while the organisation’s services are still being read', async () => {
  await platform.control('POST', 'rides');
  const slow = { method: 'GET', path: 'services', effect: { delay: 12_000 } };
  await platform.control('POST', 'faults', slow);
  await open();
  screen.getByTestId('activeRequestInfoBar');
  expect(ServiceStore.servicesMap.size).toBe(0);
});

test('the map stays while the path changes what lies on it, and home shows all zones again', async () => {
  await open();
  const fits = () => mapDouble.told('fitToCoordinates').length;
  const atFirst = fits();
  const [map] = onMap('map');

  await go(Pathname.ScheduleEstimate);
  expect(screen.queryByTestId('homeScreen')).toBeNull();
  expect(onMap('polygon')).toHaveLength(0);
  expect(fits()).toBe(atFirst);

  await go(Pathname.Home);
  screen.getByTestId('homeScreen');
  expect(onMap('map')).toEqual([map]);
  expect(fits()).toBe(atFirst + 1);
});

test('the back button goes back inside the hub first', async () => {
  await open();
  await go(Pathname.Search);
  await go(Pathname.RideOptions);
  await pressBack();
  screen.getByTestId('searchView');
  await pressBack();
  screen.getByTestId('homeScreen');
  expect(backListeners.some((listener) => listener())).toBe(false);
});

test('the back button leads from a booked ride home, not to the button that booked it', async () => {
  await platform.control('POST', 'rides');
  await open();
  await go(Pathname.RideOptionsConfirmService);
  await go(Pathname.RequestActive);
  screen.getByTestId('requestView');
  await pressBack();
  screen.getByTestId('homeScreen');
});

test('"Where to?" opens the search, for a newcomer after the guide', async () => {
  await open();
  const press = () => act(async () => fireEvent.press(screen.getByTestId('searchBar')));
  await press();
  const guide = navigationRef.getCurrentRoute();
  expect(guide?.name).toBe(ScreenName.Onboarding);

  await act(async () => {
    navigationRef.goBack();
    guide?.params?.onFinish();
  });
  await waitFor(() => screen.getByTestId('searchView'));
});
