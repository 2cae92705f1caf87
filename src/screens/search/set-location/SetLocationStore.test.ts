import { fetchPlaceDetails, listStops, reverseGeocode, searchPlaces } from '@/app/requests/places';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { locationService } from '@/device/locationService';
import { buildPoint } from '@/domain/geography/buildPoint';
import { SetLocationStore } from './SetLocationStore';

jest.mock('@/app/requests/places');
jest.mock('@/device/locationService');

const location = buildPoint(10, 50);
const place = (fields: Partial<AutoSuggestion>): AutoSuggestion => ({
  type: 'recent',
  key: 'x',
  name: 'Name',
  address: 'Address',
  searchKey: 'x',
  location,
  ...fields,
});
beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(reverseGeocode).mockResolvedValue({ address: 'Found' });
  jest
    .mocked(locationService.getPermission)
    .mockResolvedValue({ granted: true, canAskAgain: true });
});

test.each([
  ['an address used before', place({}), 'Address'],
  ['a stop', place({ type: 'stop', address: undefined }), 'Name'],
  ['the rider’s position', place({ type: 'currentLocation' }), 'Found'],
  ['a prediction', place({ type: 'placesPrediction', location: null, placeId: 'p' }), 'Details'],
])('%s gives its point and its address', async (_, suggestion, address) => {
  jest.mocked(fetchPlaceDetails).mockResolvedValue({
    placeId: 'p',
    name: 'Name',
    address: 'Details',
    location: [50, 10],
  });
  const store = new SetLocationStore();
  expect(await store.getLocationAndAddress(suggestion)).toEqual({ location, address });
});

test.each([
  [async () => ({ address: '' }), 'Address Unknown'],
  [() => Promise.reject(new Error('offline')), 'Address'],
])('a position whose address is missing still counts', async (answer, address) => {
  jest.mocked(reverseGeocode).mockImplementation(answer);
  const store = new SetLocationStore();
  const suggestion = place({ type: 'geocode' });
  expect(await store.getLocationAndAddress(suggestion)).toEqual({ location, address });
});

test('a place that can’t be found leaves none of the places before', async () => {
  const store = new SetLocationStore();
  await store.setSearchAutoSuggestion(place({}));
  expect(store.locationData.location).toEqual(location);
  jest.mocked(fetchPlaceDetails).mockRejectedValue(new Error('offline'));
  const lost = place({ type: 'placesPrediction', location: null });
  await expect(store.setSearchAutoSuggestion(lost)).rejects.toThrow('offline');
  expect(store.locationData.location).toBeNull();
});

test.each([
  { position: 'refused', permission: { granted: false } },
  { position: 'rough', permission: { granted: true, android: { accuracy: 'coarse' as const } } },
])('a $position position is no place, and leaves none of those before', async (row) => {
  const store = new SetLocationStore();
  await store.setSearchAutoSuggestion(place({}));
  const permission = { canAskAgain: false, ...row.permission };
  jest.mocked(locationService.getPermission).mockResolvedValue(permission);
  jest.mocked(locationService.isSwitchedOn).mockResolvedValue(true);
  await store.setSearchAutoSuggestion(place({ type: 'currentLocation', location: null }));
  expect(store.locationData.location).toBeNull();
});

test('places are searched for once the rider pauses', async () => {
  jest.useFakeTimers();
  jest.mocked(searchPlaces).mockResolvedValue([]);
  jest.mocked(listStops).mockResolvedValue(undefined);
  const store = new SetLocationStore();
  for (const text of ['m', 'ma', 'mai']) {
    void store.setSearchTerm(text);
    expect(store.autoSuggestion.searchTerm).toBe(text);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(searchPlaces).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(jest.mocked(searchPlaces).mock.calls.map(([text]) => text)).toEqual(['mai']);
  jest.useRealTimers();
});
