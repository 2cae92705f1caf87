import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { mappedRequest } from '../../../../test/mappedRequest';
import { ReturnTripScreen } from './ReturnTripScreen';

const mockGoBack = jest.fn();
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused, goBack: mockGoBack }),
  useRoute: () => ({ params: { request: { id: 'booked' } } }),
}));
jest.mock('./ReturnTripScreenView', () => ({ ReturnTripScreenView: () => null }));

const hold = (id: string, status: RequestStatus) =>
  act(async () =>
    runInAction(() => RequestStore.requestMap.set(id, mappedRequest({ id, status }))),
  );

beforeEach(() => mockGoBack.mockClear());
afterEach(() => RequestStore.clear());

test.each([
  { end: 'fails', status: RequestStatus.NoDriversAvailable },
  { end: 'is cancelled by the rider', status: RequestStatus.Cancelled },
])('closes when its ride $end, not when another one does', async (row) => {
  mockIsFocused = true;
  await hold('another', RequestStatus.Accepted);
  await hold('booked', RequestStatus.Accepted);
  const { rerender } = await render(<ReturnTripScreen />);
  await hold('another', row.status);
  await act(async () => RequestStore.stopAwaiting(['another']));
  expect(mockGoBack).not.toHaveBeenCalled();

  // The list of trips lies above it. There the rider is told, or cancels the ride.
  mockIsFocused = false;
  await rerender(<ReturnTripScreen />);
  await hold('booked', row.status);
  expect(mockGoBack).not.toHaveBeenCalled();

  // The next refresh forgets a ride that is over.
  await act(async () => RequestStore.stopAwaiting(['booked']));
  await act(async () => RequestStore.clear());
  mockIsFocused = true;
  await rerender(<ReturnTripScreen />);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
