import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { getRequest } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { Request } from '@/domain/records/Request';
import { ScheduledTripView } from './ScheduledTripView';

const mockBeginBooking = jest.fn();
jest.mock('@/app/requests/rides');
jest.mock('@/device/calendar');
jest.mock('../useNewBooking', () => ({ useNewBooking: () => mockBeginBooking }));

const NOW = Date.parse('2026-03-11T12:00Z') / 1000;
const window = { ts: NOW + 7200, minTs: NOW + 7200, maxTs: NOW + 7500 };

const rideWith = (fields: Partial<Request>) =>
  ({
    id: 'ride',
    status: 'processing',
    serviceBrand: { name: 'Flex', photoUrl: '' },
    estimatedPickupTime: window,
    estimatedDropoffTime: window,
    requestedDropoffTs: null,
    ...fields,
  }) as Request;

const open = (request: Request) =>
  render(
    <ScheduledTripView
      request={request}
      handleDismiss={jest.fn()}
      handleNavigateRequestCancellation={jest.fn()}
    />,
  );
/** In steps, between which the screen is drawn. */
const wait = async (seconds: number) => {
  for (let passed = 0; passed < seconds; passed += 5) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(5000);
    });
  }
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
  jest.clearAllMocks();
  AuthenticatorHelper.setUserOrgToken('token');
});

test('a ride whose vehicle is about to be chosen is read until it is', async () => {
  jest.mocked(getRequest).mockRejectedValueOnce(new Error('No connection'));
  jest.mocked(getRequest).mockResolvedValueOnce(rideWith({ matchCutoffTs: NOW + 90 }));
  jest.mocked(getRequest).mockResolvedValue(rideWith({ status: 'accepted' }));
  await open(rideWith({ matchCutoffTs: NOW + 90 }));
  expect(screen.getByTestId('loading-shimmer')).toBeOnTheScreen();

  await wait(60);
  expect(screen.queryByTestId('loading-shimmer')).toBeNull();
  expect(getRequest).toHaveBeenCalledTimes(3);
});

test('a ride opened long before that is never read', async () => {
  await open(rideWith({ matchCutoffTs: NOW + 180 }));
  await wait(600);
  expect(getRequest).not.toHaveBeenCalled();
});

test('a ride that fails while it shows stays cancelled, also once the app holds it no more', async () => {
  await open(rideWith({ status: 'accepted' }));
  expect(screen.getByText('Cancel Ride')).toBeOnTheScreen();
  const failed = {
    status: 'cancelled',
    cancellationDetails: { cancelledBy: 'admin' },
    // The platform may tell none of a ride that doesn't take place.
    estimatedPickupTime: null,
    estimatedDropoffTime: null,
  } as unknown as Partial<Request>;
  RequestStore.awaitRides([{ id: 'ride', requestedPickupTs: NOW }]);
  await act(async () => runInAction(() => RequestStore.requestMap.set('ride', rideWith(failed))));
  await act(async () => RequestStore.clear());
  expect(screen.getByText('This trip has been cancelled')).toBeOnTheScreen();
  expect(screen.queryByText('Cancel Ride')).toBeNull();
});

test('a ride that the agency moves while it shows tells its new time', async () => {
  const hold = (pickupTs: number) =>
    act(async () =>
      runInAction(() => {
        const estimatedPickupTime = { ...window, ts: pickupTs };
        const ride = rideWith({ status: 'accepted', estimatedPickupTime });
        RequestStore.requestMap.set('ride', ride);
      }),
    );
  const [oldTime, newTime] = [window.ts, NOW + 3600].map((value) =>
    formatTimeAccordingToOrg({ value }),
  );
  await hold(window.ts);
  await open(rideWith({ status: 'accepted' }));
  expect(screen.getByText(`Pickup ${oldTime}`)).toBeOnTheScreen();

  await hold(NOW + 3600);
  expect(screen.getByText(`Pickup ${newTime}`)).toBeOnTheScreen();
});

test.each([
  ['its drop-off', { requestedDropoffTs: NOW + 9000 }, NOW + 9000 + 3600],
  ['its pickup', {}, window.ts + 3600],
])('the way back from a ride booked by %s begins an hour after it', async (_, fields, ts) => {
  await open(rideWith({ status: 'accepted', ...fields }));
  await fireEvent.press(screen.getByText('Book a Return Trip'));
  expect(mockBeginBooking).toHaveBeenCalledWith('/estimate/confirm-origin', {
    estimateInput: expect.objectContaining({ estimatedPickupTime: ts }),
  });
});
