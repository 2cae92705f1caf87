/*
 * Drives the observer through RequestStore: the map starts with one ride, the component is
 * rendered, and rides are then edited, added or removed under it. The four callbacks write to one
 * mock, so the list of its calls shows which of them ran and that no other did.
 */
import { render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { ActiveRequestCompletionObserver } from './ActiveRequestCompletionObserver';

const rideAt = (id: string, inMinutes: number) => {
  // Timestamps count seconds: a ride in 5 minutes gets now + 300.
  const ts = Time.getNowTs() + inMinutes * 60;
  return {
    id,
    status: RequestStatus.Accepted,
    requestedPickupTs: ts,
    estimatedPickupTime: { ts, minTs: ts, maxTs: ts },
  } as Request;
};
/**
 * Edits the held ride in place. The action makes the observer's reaction wait until all fields are
 * set. With an unknown id the fields land on a throwaway object and the store stays as it was.
 */
const change = (id: string, fields: object) =>
  runInAction(() => Object.assign(RequestStore.requestMap.get(id) ?? {}, fields));

const reported = jest.fn();
const watch = () =>
  render(
    <ActiveRequestCompletionObserver
      onNoDriversAvailable={({ id }) => reported('no drivers', id)}
      onCancelled={({ id }) => reported('cancelled', id)}
      onCompleted={({ id }) => reported('completed', id)}
      onGone={() => reported('gone')}
    />,
  );

// Five minutes leave room for a ride that comes before this one.
beforeEach(() => {
  reported.mockClear();
  runInAction(() => RequestStore.requestMap.replace([['first', rideAt('first', 5)]]));
});
// Without a ride to come nothing is polled any more.
afterEach(() => RequestStore.clear());

test.each([
  [{ status: 'noDriversAvailable' }, 'no drivers'],
  [{ status: 'cancelled', cancellationDetails: { cancelledBy: 'driver' } }, 'cancelled'],
  [{ status: 'completed' }, 'completed'],
])('a ride that becomes %j is reported as %s', async (fields, report) => {
  await watch();
  change('first', fields);
  expect(reported.mock.calls).toEqual([[report, 'first']]);
});

// Neither the rider's own cancellation nor one without details counts as a failed ride, so no
// handler is found. As no other ride follows, onGone is called.
test.each([
  { status: 'cancelled', cancellationDetails: { cancelledBy: 'rider' } },
  { status: 'cancelled', cancellationDetails: null },
])('a ride that becomes %j is merely gone', async (fields) => {
  await watch();
  change('first', fields);
  expect(reported.mock.calls).toEqual([['gone']]);
});

test('the end is reported when the next ride takes its place, a mere change of place is not', async () => {
  await watch();
  // Due in 2 minutes, it replaces the ride due in 5 as the active one. 'first' has not ended and
  // there is a next ride, so not even onGone is called.
  runInAction(() => RequestStore.requestMap.set('earlier', rideAt('earlier', 2)));
  expect(reported).not.toHaveBeenCalled();
  // Now 'first' becomes active again, yet the report must carry the ride that ended, not the one
  // that follows.
  change('earlier', { status: RequestStatus.Completed });
  expect(reported.mock.calls).toEqual([['completed', 'earlier']]);
});

test('a ride that nobody holds any more is gone; nothing is reported after the screen', async () => {
  const { unmount } = await watch();
  // The previous ride can't be looked up in the map any more, which leaves only onGone.
  RequestStore.clear();
  expect(reported.mock.calls).toEqual([['gone']]);
  reported.mockClear();
  runInAction(() => RequestStore.requestMap.set('next', rideAt('next', 5)));
  // Unmounting disposes of the reaction, so the completion below must reach no callback.
  await unmount();
  change('next', { status: RequestStatus.Completed });
  expect(reported).not.toHaveBeenCalled();
});
