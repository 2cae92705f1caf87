import { reverseGeocode } from '@/app/requests/places';
import { buildPoint } from '@/domain/geography/buildPoint';
import { PickupPin } from './PickupPin';

jest.mock('@/app/requests/places');

const chosen = buildPoint(10, 50);
const input = {
  requestedPickupLocation: chosen,
  requestedPickupAddress: 'Harbour Square',
  requestedPickupLocationName: 'Home',
  requestedDropoffAddress: 'Station',
};
const at = (longitude: number) => ({
  latitude: 50,
  longitude,
  latitudeDelta: 0.003,
  longitudeDelta: 0.002,
});
const answer = (address: string) => jest.mocked(reverseGeocode).mockResolvedValue({ address });
let pin: PickupPin;
beforeEach(() => {
  jest.resetAllMocks();
  pin = new PickupPin(input, chosen);
});

test('a pin that nobody moved keeps the chosen place, wherever the map rounds its centre to', async () => {
  answer('Somewhere near');
  pin.handleMove(at(10.00001));
  expect(pin.isLoading).toBe(false);
  await pin.handleRest(at(10.00001));
  expect(pin.addressName).toBe('Harbour Square');
  expect(await pin.confirm()).toEqual(input);
});

test('a chosen place goes by its name until its address comes', async () => {
  pin = new PickupPin({ ...input, requestedPickupAddress: null }, chosen);
  answer('1 Harbour Square');
  expect(pin).toMatchObject({ addressName: '', placeName: 'Home' });
  await pin.findChosenAddress();
  expect(pin.addressName).toBe('1 Harbour Square');
});

test('a moved pin takes nothing of the place before', async () => {
  answer('4 Quay Street');
  pin.handleMove(at(10.0005));
  expect(pin.isLoading).toBe(true);
  await pin.handleRest(at(10.001));
  expect(pin.isLoading).toBe(false);
  expect(pin.addressName).toBe('4 Quay Street');
  expect(await pin.confirm()).toEqual({
    ...input,
    requestedPickupLocation: buildPoint(10.001, 50),
    requestedPickupAddress: '4 Quay Street',
    requestedPickupLocationName: '4 Quay Street',
  });
});

test('a name that could not be had is asked for again on confirming; without an answer it fails', async () => {
  jest.mocked(reverseGeocode).mockRejectedValue(new Error('offline'));
  pin.handleMove(at(10.0005));
  await pin.handleRest(at(10.001));
  expect(pin).toMatchObject({ addressName: '', placeName: 'Address Unknown' });
  await expect(pin.confirm()).rejects.toThrow('offline');

  answer('');
  expect(await pin.confirm()).toMatchObject({
    requestedPickupLocation: buildPoint(10.001, 50),
    requestedPickupAddress: '50.00°, 10.00°',
  });
});

test('the name of the newest place shows, however late an older one comes', async () => {
  let answerOld = () => {};
  jest
    .mocked(reverseGeocode)
    .mockReturnValueOnce(new Promise((resolve) => (answerOld = () => resolve({ address: 'old' }))));
  const old = pin.handleRest(at(10.001));
  pin.handleMove(at(10.0005));
  answerOld();
  await old;
  expect(pin.isLoading).toBe(true);
  answer('new');
  await pin.handleRest(at(10.002));
  expect(pin.addressName).toBe('new');
});

test('a name that comes while the rider still holds the map is not that of where they let go', async () => {
  let answerOld = () => {};
  jest
    .mocked(reverseGeocode)
    .mockReturnValueOnce(new Promise((resolve) => (answerOld = () => resolve({ address: 'old' }))));
  pin.handleMove(at(10.0005));
  const old = pin.handleRest(at(10.001));
  pin.handleMove(at(10.002));
  answerOld();
  await old;
  answer('new');
  void pin.handleRest(at(10.002));
  expect(await pin.confirm()).toMatchObject({ requestedPickupAddress: 'new' });
});
