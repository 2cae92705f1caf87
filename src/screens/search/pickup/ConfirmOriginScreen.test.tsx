import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { LocationStore } from '@/app/location/LocationStore';
import { HomePath } from '@/app/navigation/HomePath';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { reverseGeocode } from '@/app/requests/places';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { ConfirmOriginScreen } from './ConfirmOriginScreen';

jest.mock('@/app/requests/places');
jest.mock('@/device/afterInteractions');

const estimateInput = {
  requestedPickupLocation: buildPoint(10, 50),
  requestedPickupAddress: 'Harbour Square',
  requestedDropoffLocation: buildPoint(10.1, 50),
  requestedDropoffAddress: 'Station',
};
let store: EstimateInputStore;
const location = { current: null as ReturnType<typeof useLocation> | null };
const Path = () => {
  const shown = useLocation();
  useEffect(() => {
    location.current = shown;
  });
  return shown.pathname === '/estimate/confirm-origin' ? (
    <ConfirmOriginScreen estimateInputStore={store} handleClearEstimateServices={() => {}} />
  ) : null;
};
const open = (input: object = estimateInput) => {
  const entry = { pathname: '/estimate/confirm-origin', state: { estimateInput: input } };
  render(
    <HomeRouter initialEntries={['/search', entry]} initialIndex={1}>
      <NavigationContainer>
        <Path />
      </NavigationContainer>
    </HomeRouter>,
  );
};
const confirm = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm Location' })));

beforeEach(() => {
  store = new EstimateInputStore();
  AuthenticatorHelper.rider = { id: 'r' } as Rider;
});

test.each([
  [[], '/estimate'],
  [['schedulingBeforeEstimates'], '/schedule'],
  [['schedulingBeforeEstimates', 'riderNewScheduleTripFlow'], '/select-trip-time'],
])('with %j a confirmed pickup leads to %s, with the time chosen before', async (flags, path) => {
  runInAction(() => {
    AuthenticatorHelper.organization = { featureFlags: flags } as unknown as Organization;
  });
  store.setEstimateInput({ requestedPickupTs: 1000 });
  open();
  await confirm();
  expect(location.current).toMatchObject({ pathname: path, state: { estimateInput } });
  expect(store.estimateInput).toMatchObject({ ...estimateInput, requestedPickupTs: 1000 });
});

test('without the address of an end the rider stays, and is told', async () => {
  const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
  jest.mocked(reverseGeocode).mockRejectedValue(new Error('offline'));
  open({ ...estimateInput, requestedDropoffAddress: null });
  await confirm();
  expect(location.current?.pathname).toBe('/estimate/confirm-origin');
  expect(store.estimateInput).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a start is moved to the rider only where the phone has found them since they came', async () => {
  const position = { coords: { latitude: 50, longitude: 10, accuracy: 5 }, timestamp: 0 };
  runInAction(() => {
    LocationStore.locationPermissionResult = { granted: true, canAskAgain: true };
    LocationStore.currentLocation = position;
  });
  open();
  expect(screen.queryByTestId('homeUserButton')).toBeNull();
  await act(async () => LocationStore.setCurrentLocation(position));
  screen.getByTestId('homeUserButton');
});

const chooseStartAnew = async () => {
  await act(async () => fireEvent.press(screen.getByTestId('confirmOriginTextInput')));
  await act(async () =>
    HomePath.navigate?.('/estimate/confirm-origin', { state: { estimateInput } }),
  );
  await confirm();
};

test('a way back whose start is chosen anew stays at its time, for its riders', async () => {
  const riders = [{ type: 'adult', count: 2 }];
  open({ ...estimateInput, riders, paymentMethodId: 'card', estimatedPickupTime: 1000 });
  await chooseStartAnew();
  const kept = { riders, paymentMethodId: 'card', requestedPickupTs: 1000 };
  expect(store.estimateInput).toMatchObject(kept);
});

test('a rider in a wheelchair who chose the time first, and then another start, keeps their place', async () => {
  const defaultAccessibilityFeatures = [{ type: 'wheelchair', count: 1 }];
  AuthenticatorHelper.rider = { id: 'r', defaultAccessibilityFeatures } as Rider;
  store.setEstimateInput({ requestedPickupTs: 1000 });
  open();
  await chooseStartAnew();
  const kept = { accessibilityFeatures: { wheelchair: 1 }, requestedPickupTs: 1000 };
  expect(store.estimateInput).toMatchObject(kept);
});
