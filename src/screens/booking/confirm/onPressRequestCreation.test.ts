import { runInAction } from 'mobx';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { noteOffer } from '@/app/booking/offerAge';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { getBookingOptions } from '@/app/requests/estimates';
import { purchaseRequest } from '@/app/rides/purchaseRequest';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Point } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import type { Rider } from '@/domain/records/Rider';
import { Time } from '@/domain/time/Time';
import { onPressRequestCreation } from './onPressRequestCreation';

jest.mock('@/app/rides/purchaseRequest');
jest.mock('@/app/requests/estimates');
const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();

const estimateOf = (id: string) =>
  ({ id, fare: { cost: 400, total: 400, currency: 'cad' } }) as ServiceEstimate;

let estimates: EstimateStore;
let inputs: EstimateInputStore;
const led: unknown[][] = [];

beforeEach(() => {
  AuthenticatorHelper.optimisticallyUpdateRider({
    id: 'rider',
    defaultRequestMetadata: { school: 'usual' },
  } as unknown as Rider);
  estimates = new EstimateStore();
  estimates.estimateServices = [{ serviceId: 'service' } as EstimateService];
  estimates.estimateResponseMap.set('service', estimateOf('pressed'));
  inputs = new EstimateInputStore();
  const place = { type: 'Point', coordinates: [-123, 49] } as Point;
  inputs.setEstimateInput({ requestedPickupLocation: place, requestedDropoffLocation: place });
  inputs.updateEstimateMetadataInput({ school: 'today' });
  led.length = 0;
  jest.clearAllMocks();
});
afterEach(() => RequestStore.clear());

const press = () =>
  onPressRequestCreation(
    'service',
    estimates,
    inputs,
    ({ request, estimate }) => led.push(['return trip', request.id, estimate.id]),
    () => led.push(['home']),
    (estimateId) => led.push(['active', estimateId]),
  );

test.each([
  { inSeconds: 600, way: [['active', 'pressed']] },
  { inSeconds: 7200, way: [['home'], ['return trip', 'ride', 'pressed']] },
])('a ride in $inSeconds seconds leads to $way', async ({ inSeconds, way }) => {
  jest.mocked(purchaseRequest).mockImplementation(async () => {
    const requestedPickupTs = Time.getNowTs() + inSeconds;
    const ride = { id: 'ride', status: 'accepted', requestedPickupTs } as Request;
    runInAction(() => {
      RequestStore.requestMap.set(ride.id, ride);
      // The refresh goes on while the ride is being booked.
      estimates.estimateResponseMap.set('service', estimateOf('newer'));
    });
    return { success: true, value: ride };
  });
  await press();
  expect(led).toEqual(way);
  expect(inputs.estimateMetadataInput).toEqual({ school: 'usual' });
});

test('a ride without a driver from the first leads nowhere, with everything chosen', async () => {
  const ride = { id: 'ride', status: 'noDriversAvailable' } as Request;
  jest.mocked(purchaseRequest).mockResolvedValue({ success: true, value: ride });
  await press();
  expect(led).toEqual([]);
  expect(inputs.estimateMetadataInput).toEqual({ school: 'today' });
});

test.each([
  { type: 'PriceChange' as const, refreshes: 1 },
  { type: 'PaymentMethodError' as const, refreshes: 0 },
])('after a $type the rider stays, with everything chosen', async ({ type, refreshes }) => {
  const reason = { type, message: 'Told' };
  jest.mocked(purchaseRequest).mockResolvedValue({ success: false, reason });
  await press();
  expect(led).toEqual([]);
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Payment Error', 'Told']);
  expect(inputs.estimateMetadataInput).toEqual({ school: 'today' });
  expect(getBookingOptions).toHaveBeenCalledTimes(refreshes);
});

test('an offer that has run out is renewed, not charged', async () => {
  noteOffer({ id: 'pressed' }, Date.now() - 660_000);
  jest.mocked(getBookingOptions).mockRejectedValueOnce(new Error('No answer'));
  await press();
  expect(alert.mock.lastCall?.[1]).toBe('Cannot reach network. Please try again.');

  const answer = { resultType: 'successfulEstimate', payload: estimateOf('newer') };
  jest.mocked(getBookingOptions).mockResolvedValueOnce({ bookingOptions: [answer] } as never);
  await press();
  expect(alert.mock.lastCall?.[0]).toBe('Ride no longer available');
  expect(estimates.getSelectedEstimate('service')?.id).toBe('newer');
  expect(purchaseRequest).not.toHaveBeenCalled();

  await press();
  expect(purchaseRequest).toHaveBeenCalledTimes(1);
});

test('nor is one charged that came in long after it was asked for, as the phone slept', async () => {
  const now = jest.spyOn(Date, 'now');
  const answer = { resultType: 'successfulEstimate', payload: estimateOf('late') };
  jest.mocked(getBookingOptions).mockImplementationOnce(async () => {
    now.mockReturnValue(Date.now() + 660_000);
    return { bookingOptions: [answer] } as never;
  });
  await estimates.fetchEstimates(inputs.getEstimateInput());
  expect(estimates.getSelectedEstimate('service')?.id).toBe('late');
  await press();
  expect(purchaseRequest).not.toHaveBeenCalled();
  now.mockRestore();
});
