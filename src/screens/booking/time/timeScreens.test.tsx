import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { ScreenName } from '@/app/navigation/ScreenName';
import { type ServiceEntry, ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { pickMoment } from '@/device/pickMoment';
import type { Organization } from '@/domain/records/Organization';
import { HOUR } from '@/domain/time/units';
import { DstFallBackChoice } from './DstFallBackChoice';
import { ScheduleEstimateRouterScreen } from './ScheduleEstimateRouterScreen';
import { ScheduleEstimateStackScreen } from './ScheduleEstimateStackScreen';
import { SelectTripTimeStackScreen } from './SelectTripTimeStackScreen';

jest.mock('@/device/pickMoment');
jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'Europe/Oslo', uses24HourClock: true }),
}));

const timezone = 'Europe/Oslo';
const at = (text: string) => Date.parse(text) / 1000;
const Stack = createStackNavigator();
const { ScheduleEstimate, SelectTripTime } = ScreenName;

let input: EstimateInputStore;
let estimateStore: EstimateStore;

/** Opens a time screen over the ride options. */
const open = (name: ScreenName) => {
  const params = { estimateInputStore: input, estimateStore };
  return render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'below' }, { name, params }] }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="below">{() => null}</Stack.Screen>
        <Stack.Screen name={ScheduleEstimate} component={ScheduleEstimateStackScreen} />
        <Stack.Screen name={SelectTripTime} component={SelectTripTimeStackScreen} />
        <Stack.Screen name={ScreenName.DstFallBackChoice} component={DstFallBackChoice} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
};

const press = (text: string) =>
  act(async () => {
    await fireEvent.press(screen.getByText(text));
    await jest.advanceTimersByTimeAsync(100);
  });
const pick = (moment: string) => {
  jest.mocked(pickMoment).mockResolvedValueOnce(new Date(moment));
  return press('Time');
};

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-10-25T00:00+02:00') });
  runInAction(() => {
    const organization: Partial<Organization> = { timezone, featureFlags: [] };
    AuthenticatorHelper.organization = organization as Organization;
    ServiceStore.servicesMap = new Map([['a', { timezone } as ServiceEntry]]);
    ServiceStore.isLeaveNowAllowed = true;
    ServiceStore.isLeaveAtAllowed = true;
    ServiceStore.isArriveByAllowed = true;
  });
  estimateStore = new EstimateStore();
  input = new EstimateInputStore();
  input.setEstimateInput({});
});

test.each([
  [SelectTripTime, 'Arrive By'],
  [ScheduleEstimate, 'Arrive by'],
])('%s: of a time that comes twice the rider says which', async (name, arrive) => {
  await open(name);
  await press(arrive);
  await pick('2026-10-25T02:30+02:00');
  await press('Confirm Booking Time');
  expect(input.estimateInput).toEqual({});

  await press('After clocks are set back (02:30 AM/01:30 AM UTC)');
  await press('Confirm Specific Time');
  const first = at('2026-10-25T02:30+02:00');
  expect(input.estimateInput?.requestedDropoffTs).toBe(first + HOUR);
  expect(screen.queryByText('Confirm Booking Time')).toBeNull();
});

test('a time for a trip that the rider has given up closes the screen', async () => {
  await open(SelectTripTime);
  await act(async () => input.forgetTrip());
  await press('Confirm Booking Time');
  expect(screen.queryByText('Confirm Booking Time')).toBeNull();
});

const EIGHT = at('2026-10-25T08:00+01:00');
test.each([
  { plannedBy: 'arrival alone', isArriveByAllowed: true, read: /Oct 25 08:00/, arriveTs: EIGHT },
  { plannedBy: 'nothing', isArriveByAllowed: false, read: /Oct 25 00:00/, arriveTs: null },
])(
  'a time to leave, where trips are planned by $plannedBy, is confirmed as the rider reads it',
  async ({ isArriveByAllowed, read, arriveTs }) => {
    runInAction(() => Object.assign(ServiceStore, { isLeaveAtAllowed: false, isArriveByAllowed }));
    input.setEstimateInput({ requestedPickupTs: EIGHT });
    await open(SelectTripTime);
    expect(screen.getByText(read)).toBeOnTheScreen();
    await press('Confirm Booking Time');
    expect(input.estimateInput).toEqual({ requestedPickupTs: null, requestedDropoffTs: arriveTs });
  },
);

test('a picked time stays while the earliest one moves on', async () => {
  await open(SelectTripTime);
  await act(() => jest.advanceTimersByTimeAsync(2 * 60_000));
  expect(screen.getByText(/Oct 25 00:02/)).toBeOnTheScreen();

  await pick('2026-10-25T08:00+01:00');
  await act(() => jest.advanceTimersByTimeAsync(2 * 60_000));
  await press('Confirm Booking Time');
  expect(input.estimateInput?.requestedPickupTs).toBe(at('2026-10-25T08:00+01:00'));
});

test.each([
  [SelectTripTime, 'Now'],
  [ScheduleEstimate, 'Leave now'],
])('%s: a time that has passed can’t be confirmed; leaving now always can', async (name, now) => {
  input.setEstimateInput({ requestedPickupTs: at('2026-10-24T08:00+02:00') });
  await open(name);
  await press('Confirm Booking Time');
  expect(screen.getByText('No service available at this time.')).toBeOnTheScreen();
  await press(now);
  await press('Confirm Booking Time');
  expect(input.estimateInput?.requestedPickupTs).toBeNull();
});

test.each([
  ['', 'No service available at this time.'],
  ['multimodal', 'Arrive by'],
])(
  'where no service takes the trip, with the flag "%s" the rider reads "%s"',
  async (flag, text) => {
    runInAction(() => (AuthenticatorHelper.organization!.featureFlags = [flag]));
    runInAction(() => (estimateStore.estimateServices = []));
    await open(ScheduleEstimate);
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test('a time that was chosen before the places can be changed although no service took the trip', async () => {
  runInAction(() => (estimateStore.estimateServices = []));
  const path = { pathname: '/schedule', state: { scheduleFirst: true } };
  await render(
    <HomeRouter initialEntries={[path]}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="home">
            {() => (
              <ScheduleEstimateRouterScreen
                estimateStore={estimateStore}
                estimateInputStore={input}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </HomeRouter>,
  );
  expect(screen.getByText('Arrive by')).toBeOnTheScreen();
});

test('buses can be planned for hours that no service takes, but not for the past', async () => {
  runInAction(() => {
    AuthenticatorHelper.organization!.featureFlags = ['multimodal'];
    ServiceStore.servicesMap = new Map();
  });
  const yesterday = { requestedPickupTs: at('2026-10-24T08:00+02:00') };
  input.setEstimateInput(yesterday);
  await open(ScheduleEstimate);
  await press('Confirm Booking Time');
  expect(input.estimateInput).toEqual(yesterday);
  await press('Leave now');
  await press('Leave at');
  await press('Confirm Booking Time');
  expect(input.estimateInput?.requestedPickupTs).toBe(at('2026-10-25T00:00+02:00'));
});
