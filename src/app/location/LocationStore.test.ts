import { AppState } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { locationService } from '@/device/locationService';
import type { DevicePosition } from '@/device/locationService.types';
import { LocationStoreClass } from './LocationStore';

jest.mock('@/device/locationService', () => ({
  locationService: {
    getPermission: jest.fn(),
    requestPermission: jest.fn(),
    isSwitchedOn: jest.fn(),
    getPosition: jest.fn(),
    watchPosition: jest.fn(),
  },
}));
jest.mock('@/app/alerts/AlertHelper', () => ({ AlertHelper: { alert: jest.fn() } }));

const phone = jest.mocked(locationService);
const tokyo = at(35, 139);
/** The watches that run, each by what it reports to. */
const watches = new Set<(position: DevicePosition) => void>();
let settings = { granted: false, canAskAgain: true, isSwitchedOn: true };
/** The phone's call that waits, and for what. */
let pause: { step: string; until: Promise<void> } | null;
let store: LocationStoreClass;

function at(latitude: number, longitude: number): DevicePosition {
  return { coords: { latitude, longitude, accuracy: 5 }, timestamp: 0 };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  watches.clear();
  pause = null;
  setPhone({ granted: true });
  const pass = async (step: string) => {
    if (pause?.step === step) await pause.until;
  };
  const readPermission = async () => {
    await pass('getPermission');
    return { granted: settings.granted, canAskAgain: settings.canAskAgain };
  };
  phone.getPermission.mockImplementation(readPermission);
  phone.requestPermission.mockImplementation(readPermission);
  phone.isSwitchedOn.mockImplementation(async () => {
    await pass('isSwitchedOn');
    return settings.isSwitchedOn;
  });
  phone.getPosition.mockImplementation(async () => {
    await pass('getPosition');
    return tokyo;
  });
  phone.watchPosition.mockImplementation(async (onPosition) => {
    await pass('watchPosition');
    watches.add(onPosition);
    return { remove: () => watches.delete(onPosition) };
  });
  store = new LocationStoreClass();
});

function setPhone(changes: Partial<typeof settings>) {
  settings = { granted: false, canAskAgain: true, isSwitchedOn: true, ...changes };
}

const nextCheck = () => jest.advanceTimersByTimeAsync(5000);

test('follows the rider from the moment the permission is there', async () => {
  setPhone({});
  await store.startLocationAndPermissionWatch();
  expect(store.getCurrentLocationWithPermission()).toBeNull();

  setPhone({ granted: true, isSwitchedOn: false });
  await nextCheck();
  expect(store.isGranted()).toBe(false);

  setPhone({ granted: true });
  await nextCheck();
  expect(store.getCurrentLocationPointWithPermission()?.coordinates).toEqual([139, 35]);
  watches.forEach((report) => report(at(36, 140)));
  expect(store.getCurrentLocationPointWithPermission()?.coordinates).toEqual([140, 36]);

  setPhone({});
  await nextCheck();
  expect(store.getCurrentLocationWithPermission()).toBeNull();
  expect(watches.size).toBe(1);
});

test('started twice, it still checks and watches once', async () => {
  await Promise.all([
    store.startLocationAndPermissionWatch(),
    store.startLocationAndPermissionWatch(),
  ]);
  expect(watches.size).toBe(1);
  expect(jest.getTimerCount()).toBe(1);
});

test.each(['getPermission', 'isSwitchedOn', 'getPosition', 'watchPosition'])(
  'signing out during %s leaves nothing behind',
  async (step) => {
    let goOn = () => {};
    const until = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    pause = { step, until };
    const started = store.startLocationAndPermissionWatch();
    await jest.advanceTimersByTimeAsync(0);
    store.clear();
    goOn();
    await started;
    expect(store).toMatchObject({ currentLocation: null, locationPermissionResult: null });
    expect(watches.size).toBe(0);
    expect(jest.getTimerCount()).toBe(0);
  },
);

test('a permission that can’t be read is read again', async () => {
  phone.getPermission.mockRejectedValueOnce(new Error('The phone is busy'));
  await store.startLocationAndPermissionWatch();
  expect(store.isGranted()).toBe(false);
  await nextCheck();
  expect(store.isGranted()).toBe(true);
});

test('a position that can’t be read is tried again', async () => {
  phone.getPosition.mockRejectedValueOnce(new Error('No fix'));
  await store.startLocationAndPermissionWatch();
  expect(watches.size).toBe(0);
  await nextCheck();
  expect(store.getCurrentLocationWithPermission()).toEqual(tokyo);
});

test.each([
  { found: { canAskAgain: true }, isAsked: true, isTold: false },
  { found: { canAskAgain: false }, isAsked: false, isTold: true },
  { found: { canAskAgain: true, isSwitchedOn: false }, isAsked: false, isTold: true },
])('$found: a rider who wants to use the position is asked $isAsked', async (row) => {
  setPhone(row.found);
  expect(await store.permissionsDenied()).toBe(true);
  await store.noLocationPermissionAlert();
  expect(phone.requestPermission).toHaveBeenCalledTimes(row.isAsked ? 1 : 0);
  expect(AlertHelper.alert).toHaveBeenCalledTimes(row.isTold ? 1 : 0);
});

test('a trip starts where the phone has found the rider since they came, and exactly enough', async () => {
  await store.getLocationPermission();
  store.currentLocation = tokyo;
  expect(store.getFoundPosition()).toBeNull();

  phone.getPosition.mockReturnValue(new Promise(() => {}));
  const isLate = store.findPosition();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await isLate).toBeNull();

  const found = store.findPosition();
  store.setCurrentLocation(at(50, 8));
  expect(await found).toEqual(at(50, 8));

  const { coords } = at(51, 8);
  const rough = { coords: { ...coords, accuracy: 2000 }, timestamp: 0 };
  phone.getPosition.mockResolvedValue(rough);
  await store.getLocation();
  expect(store.getFoundPosition()).toEqual(at(50, 8));
  store.setCurrentLocation(rough);
  expect(store.getFoundPosition()).toBeNull();
});

test('nobody waits for a position that they have allowed only roughly', async () => {
  phone.getPermission.mockResolvedValue({
    granted: true,
    canAskAgain: true,
    android: { accuracy: 'coarse' },
  });
  await store.getLocationPermission();
  expect(await store.findPosition()).toBeNull();
});

test('a moment in another app loses no position, an hour does', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  store = new LocationStoreClass();
  const change = listen.mock.lastCall![1];
  await store.getLocationPermission();
  store.setCurrentLocation(tokyo);

  change('background');
  jest.advanceTimersByTime(5000);
  change('active');
  expect(store.getFoundPosition()).toEqual(tokyo);

  change('background');
  jest.advanceTimersByTime(3_600_000);
  change('active');
  expect(store.getFoundPosition()).toBeNull();
});
