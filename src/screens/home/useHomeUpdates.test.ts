import { act, renderHook } from '@testing-library/react-native';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { ApiStore } from '@/app/requests/ApiStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { links } from '@/device/links';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { useHomeUpdates } from './useHomeUpdates';

jest.mock('@/app/signin/AuthenticatorHelper', () => ({
  AuthenticatorHelper: { userOrgToken: 'token', refreshStoreData: jest.fn(async () => true) },
}));
jest.mock('@/app/favorites/FavoriteLocationStore', () => ({
  FavoriteLocationStore: { areKnown: true, fetchFavoriteLocations: jest.fn() },
}));
jest.mock('@/app/booking/ParseEstimateHelper', () => ({
  ParseEstimateHelper: { parseEstimate: jest.fn() },
}));
let mockReturn = () => {};
jest.mock('@/device/appState', () => ({
  isInForeground: () => true,
  onReturn: (listener: typeof mockReturn) => {
    mockReturn = listener;
    return () => {};
  },
}));
jest.mock('@/device/links', () => ({
  links: { getInitial: async () => null, subscribe: jest.fn(() => () => {}) },
}));
const refresh = jest.mocked(AuthenticatorHelper).refreshStoreData;

const pass = (minutes: number) =>
  act(() => jest.advanceTimersByTimeAsync(toMilliseconds(minutes * MINUTE)));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('refreshes at once and each minute from then on, however long it takes, until the screen is gone', async () => {
  refresh.mockReturnValue(new Promise(() => {}));
  const { unmount } = await renderHook(() => useHomeUpdates(() => {}));
  await pass(2.5);
  expect(refresh).toHaveBeenCalledTimes(3);
  await unmount();
  await pass(5);
  expect(refresh).toHaveBeenCalledTimes(3);
});

test.each([
  { pockets: [600], asked: 2 },
  { pockets: [20, 20], asked: 1 },
  { pockets: [45, 45, 45, 45], asked: 3 },
])('glances after $pockets seconds in a pocket refresh $asked times', async (row) => {
  const { unmount } = await renderHook(() => useHomeUpdates(() => {}));
  await pass(0.05);
  for (const seconds of row.pockets) {
    // Timers stand still there.
    jest.setSystemTime(Date.now() + 1000 * seconds);
    mockReturn();
    await pass(0.05);
  }
  expect(refresh).toHaveBeenCalledTimes(row.asked);
  await unmount();
});

test.each([
  { areKnown: false, asked: 1 },
  { areKnown: true, asked: 0 },
])('places known $areKnown: asks for them $asked times beside a slow refresh', async (row) => {
  jest.replaceProperty(FavoriteLocationStore, 'areKnown', row.areKnown);
  refresh.mockReturnValue(new Promise(() => {}));
  const { unmount } = await renderHook(() => useHomeUpdates(() => {}));
  expect(FavoriteLocationStore.fetchFavoriteLocations).toHaveBeenCalledTimes(row.asked);
  await unmount();
});

test('a refresh that reaches nobody tells that the connection is gone', async () => {
  refresh.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const { unmount } = await renderHook(() => useHomeUpdates(() => {}));
  await pass(0.5);
  expect(ApiStore.connected).toBe(true);
  await pass(1);
  expect(ApiStore.connected).toBe(false);
  await unmount();
});

test('a screen that is gone before it could listen begins nothing', async () => {
  let answer = (_: null) => {};
  links.getInitial = () => new Promise((resolve) => (answer = resolve));
  const { unmount } = await renderHook(() => useHomeUpdates(() => {}));
  await unmount();
  answer(null);
  await pass(5);
  expect(refresh).not.toHaveBeenCalled();
  expect(links.subscribe).not.toHaveBeenCalled();
  links.getInitial = async () => null;
});

test('of two linked trips the newer one opens, and none once the rider has gone on', async () => {
  const findPlaces: (() => void)[] = [];
  jest
    .mocked(ParseEstimateHelper)
    .parseEstimate.mockImplementation(
      (input) => new Promise((resolve) => findPlaces.push(() => resolve(input))),
    );
  const hearLink = (serviceId: string) => {
    const point = (end: string) => `requested${end}Latitude=49&requested${end}Longitude=-123`;
    const trip = `https://rider/estimate?${point('Pickup')}&${point('Dropoff')}&serviceId=${serviceId}`;
    const [listener] = jest.mocked(links.subscribe).mock.lastCall!;
    listener({ url: `https://go.example/?link=${encodeURIComponent(trip)}` });
  };
  const openTrip = jest.fn();
  const { unmount } = await renderHook(() => useHomeUpdates(openTrip));
  hearLink('older');
  hearLink('newer');
  await act(async () => findPlaces.reverse().forEach((find) => find()));
  expect(openTrip.mock.calls).toMatchObject([[{ serviceId: 'newer' }]]);

  hearLink('late');
  await unmount();
  await act(async () => findPlaces.forEach((find) => find()));
  expect(openTrip).toHaveBeenCalledTimes(1);
});
