import { renderHook } from '@testing-library/react-native';
import { autorun } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Rider } from '@/domain/records/Rider';
import { EstimateInputStore } from './EstimateInputStore';
import { EstimateStore } from './EstimateStore';
import { updateEstimateInput } from './updateEstimateInput';
import { useDefaultRideOptions } from './useDefaultRideOptions';

const signIn = (rider: Partial<Rider>) =>
  AuthenticatorHelper.optimisticallyUpdateRider(rider as Rider);

test('a booking begins with what the rider always needs, and with nothing of the last one', () => {
  const store = new EstimateInputStore();
  expect(() => store.getEstimateInput()).toThrow('Estimate Input was not found');

  signIn({
    defaultRiders: [{ type: 'senior', count: 1 }],
    defaultAccessibilityFeatures: [{ type: 'walker', count: 2 }],
    defaultNotes: 'Slow',
    defaultRequestMetadata: { purpose: 'work' },
  });
  store.setEstimateInput({ requestedPickupTs: 5 });
  store.reset({ notes: 'dropped', requestedPickupAddress: 'Bay St' });
  expect(store.estimateInput).toEqual({
    requestedPickupAddress: 'Bay St',
    riders: [{ type: 'senior', count: 1 }],
    accessibilityFeatures: { walker: 2 },
    notes: 'Slow',
  });

  signIn({ defaultAccessibilityFeatures: [] });
  store.reset({});
  store.resetMetadata();
  expect(store.estimateInput).toMatchObject({ riders: undefined, accessibilityFeatures: {} });
  expect(store.getEstimateMetadataInput()).toBeNull();
});

test('other places change nothing else that the rider has set for the trip', () => {
  signIn({ defaultRiders: [{ type: 'adult', count: 1 }], defaultAccessibilityFeatures: [] });
  const store = new EstimateInputStore();
  store.changePlaces({ requestedPickupAddress: 'Bay St', paymentMethodId: 'default' });
  expect(store.estimateInput).toMatchObject({
    riders: [{ type: 'adult', count: 1 }],
    paymentMethodId: 'default',
  });

  const chosen = {
    riders: [{ type: 'senior' as const, count: 2 }],
    accessibilityFeatures: { wheelchair: 1 },
    paymentMethodId: null,
    paymentMethodTypeId: 'cash',
  };
  store.setEstimateInput({ ...store.estimateInput, ...chosen });
  store.changePlaces({ requestedPickupAddress: 'Sea St', paymentMethodId: 'default' });
  expect(store.estimateInput).toMatchObject({ requestedPickupAddress: 'Sea St', ...chosen });

  store.forgetTrip();
  store.changePlaces({});
  expect(store.estimateInput).toMatchObject({ accessibilityFeatures: {} });
});

test('a new time replaces the other one; the same time, or a note, asks for no new estimates', () => {
  const store = new EstimateInputStore();
  store.setEstimateInput({ requestedPickupTs: 100 });
  const seen: unknown[] = [];
  const stop = autorun(() => seen.push(store.estimateInput));
  const onComplete = jest.fn();

  updateEstimateInput(200, store, 'arrive', onComplete);
  updateEstimateInput(200, store, 'arrive', onComplete);
  store.setPickupNote('Ring');
  expect(seen).toHaveLength(2);
  expect(onComplete).toHaveBeenCalledTimes(2);
  expect(store.estimateInput).toEqual({
    requestedPickupTs: null,
    requestedDropoffTs: 200,
    pickupNotes: 'Ring',
  });
  updateEstimateInput(300, store, 'leave', onComplete);
  updateEstimateInput(300, store, 'now', onComplete);
  expect(store.estimateInput).toMatchObject({ requestedPickupTs: null, requestedDropoffTs: null });
  stop();
});

test('the map draws a trip once both of its places are known', () => {
  const store = new EstimateInputStore();
  store.setEstimateInput({ requestedPickupLocation: buildPoint(1, 2) });
  expect(store.mappableTrip).toBeNull();
  store.setEstimateInput({
    requestedPickupLocation: buildPoint(1, 2),
    requestedDropoffLocation: buildPoint(3, 4),
  });
  expect(store.mappableTrip?.requestedDropoffLocation.coordinates).toEqual([3, 4]);
});

test('offers the rider’s own types that are booked before those of the services', async () => {
  signIn({
    defaultRiders: [
      { type: 'adult', count: 1 },
      { type: 'senior', count: 1 },
    ],
  });
  const estimates = new EstimateStore();
  estimates.estimateServices = [{ serviceRiderTypes: ['adult', 'child'] } as EstimateService];
  const input = new EstimateInputStore();
  input.setEstimateInput({ riders: [{ type: 'senior', count: 2 }] });
  const { result } = await renderHook(useDefaultRideOptions);
  expect(result.current.getServicesRiderTypes(input, estimates)).toEqual([
    'senior',
    'adult',
    'child',
  ]);
});
