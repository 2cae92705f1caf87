import { renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Alert } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { onNoDriversAvailable } from '@/screens/trips/ride/onNoDriversAvailable';
import { useRideFailureAlerts } from './useRideFailureAlerts';

jest.spyOn(AnalyticsHelper, 'track').mockReturnValue();
const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
const ask = jest.spyOn(LegacyApiClient, 'get').mockResolvedValue(undefined);

const hold = (id: string, fields: object) =>
  runInAction(() =>
    RequestStore.requestMap.set(id, {
      id,
      requestedPickupTs: Time.getNowTs(),
      estimatedPickupTime: { ts: 0 },
      ...fields,
    } as Request),
  );
const titles = () => alert.mock.calls.map(([title]) => title);
const tapOk = () => alert.mock.lastCall?.[2]?.[0]?.onPress?.();
const pressOk = () => {
  tapOk();
  jest.advanceTimersByTime(600);
};

const pass = () => jest.advanceTimersByTimeAsync(1);

jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());
afterEach(() => RequestStore.clear());

test.each([
  ['there', 'back'],
  ['back', 'there'],
])('of two rides that fail, %s first, each is told once the one before is read', async (...ids) => {
  const { rerender } = await renderHook(useRideFailureAlerts, { initialProps: true });
  hold('there', { status: 'accepted' });
  hold('back', { status: 'accepted' });
  hold(ids[0]!, { status: 'noDriversAvailable' });
  hold(ids[1]!, { status: 'cancelled', cancellationDetails: { cancelledBy: 'admin' } });
  expect(titles()).toEqual(['No Drivers Available']);
  tapOk();
  jest.advanceTimersByTime(500);
  // Where a second tap would close it unread.
  expect(titles()).toEqual(['No Drivers Available']);
  jest.advanceTimersByTime(100);
  expect(titles()).toEqual(['No Drivers Available', 'Ride Cancelled']);
  pressOk();
  await rerender(false);
  await rerender(true);
  expect(alert).toHaveBeenCalledTimes(2);
});

test('a ride that fails waits for the open alert, and is told again when another one hides it', async () => {
  await renderHook(useRideFailureAlerts, { initialProps: true });
  AlertHelper.alert('Payment Error');
  hold('ride', { status: 'accepted' });
  hold('ride', { status: 'noDriversAvailable' });
  expect(titles()).toEqual(['Payment Error']);
  pressOk();
  AlertHelper.alert('Cannot reach network');
  pressOk();
  expect(titles().slice(1)).toEqual([
    'No Drivers Available',
    'Cannot reach network',
    'No Drivers Available',
  ]);
  pressOk();
  expect(alert).toHaveBeenCalledTimes(4);
});

test('a ride that fails on its own screen is told once the rider has been led away', async () => {
  const { rerender } = await renderHook(useRideFailureAlerts, { initialProps: false });
  hold('ride', { status: 'accepted' });
  hold('ride', { status: 'noDriversAvailable' });
  expect(alert).not.toHaveBeenCalled();
  await rerender(true);
  expect(alert).toHaveBeenCalledTimes(1);
  pressOk();
});

test('a ride that is gone as soon as it is booked is told again when another alert hides that', async () => {
  const { rerender } = await renderHook(useRideFailureAlerts, { initialProps: false });
  hold('ride', { status: 'accepted', estimateId: 'chosen' });
  hold('ride', { status: 'noDriversAvailable', estimateId: 'chosen' });
  const stay = () => {};
  onNoDriversAvailable(RequestStore.requestMap.get('ride')!, 'chosen', stay, stay);
  await rerender(true);
  expect(titles()).toEqual(['Ride no longer available']);
  AlertHelper.alert('Cannot reach network');
  pressOk();
  expect(titles().at(-1)).toBe('No Drivers Available');
  pressOk();
  expect(alert).toHaveBeenCalledTimes(3);
});

test('the rides are read anew when a journey shows one in another state', async () => {
  await renderHook(useRideFailureAlerts, { initialProps: true });
  const follow = (...statuses: string[]) =>
    JourneyStore.setActiveJourney({
      legs: statuses.map((status) => ({ mode: 'onDemand', status })),
    } as Journey);
  AuthenticatorHelper.setUserOrgToken('token');
  follow('inProgress', 'accepted');
  await pass();
  ask.mockClear();
  follow('inProgress', 'accepted');
  await pass();
  expect(ask).not.toHaveBeenCalled();
  follow('inProgress', 'cancelled');
  await pass();
  expect(ask).toHaveBeenCalled();
  JourneyStore.endSession();
});
