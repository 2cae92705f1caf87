import { handleError } from '@/app/errors/handleError';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { listPaymentMethods } from '@/app/requests/paymentMethods';
import { fetchPlaceDetails, reverseGeocode } from '@/app/requests/places';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Rider } from '@/domain/records/Rider';
import { ParseEstimateHelper } from './ParseEstimateHelper';
import { parseSuggestionToEstimateInput } from './parseSuggestionToEstimateInput';

jest.mock('@/app/requests/paymentMethods');
jest.mock('@/app/requests/places');
jest.mock('@/app/errors/handleError');

const suggestion = (fields: Partial<AutoSuggestion>): AutoSuggestion => ({
  type: 'recent',
  key: 'key',
  name: 'name',
  searchKey: 'name',
  location: buildPoint(1, 2),
  ...fields,
});
const here = suggestion({ type: 'currentLocation', name: 'Current Location', address: 'Bay St' });

test('takes over of each place what the driver and the rider need to know', () => {
  const stop = suggestion({ type: 'stop', name: 'Library', description: 'North side' });
  const favorite = suggestion({ type: 'favorite', address: 'Main St', locationNotes: 'Ring' });
  expect(parseSuggestionToEstimateInput(here, stop)).toMatchObject({
    requestedPickupAddress: null,
    requestedPickupLocationName: 'Current Location',
    pickupNotes: null,
    requestedDropoffAddress: 'Library',
    dropoffPlaceId: undefined,
  });
  expect(parseSuggestionToEstimateInput(favorite, here)).toMatchObject({
    requestedPickupAddress: 'Main St',
    pickupNotes: 'Ring',
  });
});

test('finds what is missing of a place, and pays as the rider always does', async () => {
  jest.mocked(reverseGeocode).mockResolvedValue({ address: '' });
  jest.mocked(fetchPlaceDetails).mockResolvedValue({
    placeId: 'p',
    name: 'Museum',
    address: 'Park Road 1',
    location: [49, -123],
  });
  const found = suggestion({ type: 'placesPrediction', placeId: 'p', location: null });
  const input = { ...parseSuggestionToEstimateInput(here, found), notes: 'old note' };

  PaymentMethodTypeStore.paymentMethodTypes = [{ id: 'cash', isDefault: true } as never];
  expect(await ParseEstimateHelper.parseEstimate(input, 500)).toMatchObject({
    requestedPickupTs: 500,
    requestedDropoffTs: null,
    requestedPickupAddress: 'Address Unknown',
    requestedDropoffAddress: 'Museum - Park Road 1',
    requestedDropoffLocation: { coordinates: [-123, 49] },
    paymentMethodId: null,
    paymentMethodTypeId: 'cash',
  });

  PaymentMethodStore.paymentMethods = [{ id: 'card', default: true } as never];
  const paidByCard = await ParseEstimateHelper.parseEstimate(input);
  expect(paidByCard).toMatchObject({ paymentMethodId: 'card', paymentMethodTypeId: null });
  expect(paidByCard).not.toHaveProperty('notes');
});

test.each([
  { what: 'comes', methods: [{ id: 'card', default: true }], paymentMethodId: 'card' },
  { what: 'doesn’t', methods: null, paymentMethodId: undefined },
])('a rider’s own card is read first; when it $what, the trip is there', async (row) => {
  PaymentMethodStore.clear();
  AuthenticatorHelper.userOrgToken = 'token';
  AuthenticatorHelper.rider = { defaultPaymentMethodId: 'card' } as Rider;
  jest.mocked(listPaymentMethods).mockImplementation(async () => {
    if (!row.methods) throw new Error('offline');
    return row.methods as PaymentMethod[];
  });
  const trip = parseSuggestionToEstimateInput(here, here);
  const { paymentMethodId } = row;
  expect(await ParseEstimateHelper.parseEstimate(trip)).toMatchObject({ paymentMethodId });
});

test('a rider’s own card counts also when the refresh asks for the cards at the same time', async () => {
  PaymentMethodStore.clear();
  AuthenticatorHelper.userOrgToken = 'token';
  AuthenticatorHelper.rider = { defaultPaymentMethodId: 'card' } as Rider;
  jest.mocked(listPaymentMethods).mockImplementation(async () => {
    await Promise.resolve();
    return [{ id: 'card', default: true } as PaymentMethod];
  });
  const parsing = ParseEstimateHelper.parseEstimate(parseSuggestionToEstimateInput(here, here));
  jest.mocked(listPaymentMethods).mockImplementationOnce(() => new Promise(() => {}));
  void PaymentMethodStore.fetchPaymentMethods();
  expect(await parsing).toMatchObject({ paymentMethodId: 'card' });
});

test('a rider whose own card isn’t valid any more waits for the list of cards once, not for each trip', async () => {
  PaymentMethodStore.clear();
  AuthenticatorHelper.userOrgToken = 'token';
  AuthenticatorHelper.rider = { defaultPaymentMethodId: 'card' } as Rider;
  jest.mocked(listPaymentMethods).mockReset().mockResolvedValue([]);
  const trip = parseSuggestionToEstimateInput(here, here);
  await ParseEstimateHelper.parseEstimate(trip);
  expect(await ParseEstimateHelper.parseEstimate(trip)).toMatchObject({ paymentMethodId: null });
  expect(listPaymentMethods).toHaveBeenCalledTimes(1);
});

test('a place that can’t be found ends in nothing, and in no alert', async () => {
  const input = { requestedDropoffLocation: buildPoint(1, 2) };
  expect(await ParseEstimateHelper.parseEstimate(input)).toBeNull();
  expect(handleError).toHaveBeenCalledWith(expect.objectContaining({ silent: true }));
});
