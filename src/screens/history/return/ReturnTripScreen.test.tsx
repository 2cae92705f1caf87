import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { mappedRequest } from '../../../../test/mappedRequest';
import { type BookedTrip, ReturnTripScreen } from './ReturnTripScreen';

const mockGoBack = jest.fn();
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused, goBack: mockGoBack }),
  useRoute: () => ({ params: { request: { id: 'booked', estimatedPickupTime: { ts: 1 } } } }),
}));
const mockTell = jest.fn();
jest.mock('./ReturnTripScreenView', () => ({
  ReturnTripScreenView: ({ trip }: { trip: BookedTrip }) =>
    mockTell(trip.request!.estimatedPickupTime.ts) ?? null,
}));

const hold = (id: string, status: RequestStatus, changes: object = {}) =>
  act(async () =>
    runInAction(() => RequestStore.requestMap.set(id, mappedRequest({ id, status, ...changes }))),
  );

beforeEach(() => jest.clearAllMocks());
afterEach(() => RequestStore.clear());

test('closes when its ride fails, not when another one does', async () => {
  mockIsFocused = true;
  await hold('another', RequestStatus.Accepted);
  await hold('booked', RequestStatus.Accepted);
  const { rerender } = await render(<ReturnTripScreen />);
  await hold('another', RequestStatus.NoDriversAvailable);
  await act(async () => RequestStore.stopAwaiting(['another']));
  expect(mockGoBack).not.toHaveBeenCalled();

  // The list of trips lies above it, and the rider is told there.
  mockIsFocused = false;
  await rerender(<ReturnTripScreen />);
  await hold('booked', RequestStatus.NoDriversAvailable);
  expect(mockGoBack).not.toHaveBeenCalled();

  await act(async () => RequestStore.stopAwaiting(['booked']));
  mockIsFocused = true;
  await rerender(<ReturnTripScreen />);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('tells when the ride comes once the agency has moved it, and closes if it fails without a time', async () => {
  mockIsFocused = true;
  await hold('booked', RequestStatus.Accepted);
  await render(<ReturnTripScreen />);
  await hold('booked', RequestStatus.Accepted, { estimatedPickupTime: { ts: 2 } });
  expect(mockTell).toHaveBeenLastCalledWith(2);
  await hold('booked', RequestStatus.NoDriversAvailable, { estimatedPickupTime: null });
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('closes when its ride is cancelled on another phone', async () => {
  mockIsFocused = true;
  await hold('booked', RequestStatus.Accepted);
  await render(<ReturnTripScreen />);
  const cancellationDetails = { cancelledBy: 'rider' };
  await hold('booked', RequestStatus.Cancelled, { cancellationDetails });
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
