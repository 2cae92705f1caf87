/*
 * Reads the state of ride plans at chosen seconds after the booking, without timers, since rideAt
 * needs only a plan and a moment. The tests can share two plans because delay, breakDown and
 * inState return new ones.
 */
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { breakDown, delay, inState, planRide, rideAt } from './ride';

const booked = 1_780_000_000;
const forNow = planRide({ bookedTs: booked, pickupTs: null, drivingSeconds: 600 });
const forLater = planRide({ bookedTs: booked, pickupTs: booked + 7200, drivingSeconds: 600 });
const stateOf = (plan = forNow, seconds = 0) => rideAt(plan, booked + seconds);

// Pickup is at 240, boarding ends 45 seconds later at 285, and 600 seconds of driving lead to 885.
// The rows take the last second before a change and the first after it.
test.each([
  [0, 'processing', null],
  [10, 'accepted', 0],
  [180, 'arriving', 0],
  [284, 'arriving', 0],
  [285, 'inProgress', 0],
  [884, 'inProgress', 0],
  [885, 'completed', 0],
])('%d seconds after it was booked a ride for now is %s', (seconds, status, vehicle) => {
  expect(stateOf(forNow, seconds)).toMatchObject({ status, vehicle });
});

// The status stays the same when the vehicle is assigned, 900 seconds ahead; only vehicle changes.
test.each([
  [0, 'accepted', null],
  [7200 - 901, 'accepted', null],
  [7200 - 900, 'accepted', 0],
  [7200 - 60, 'arriving', 0],
  [7200 + 645, 'completed', 0],
])('%d seconds after it was booked a ride in two hours is %s', (seconds, status, vehicle) => {
  expect(stateOf(forLater, seconds)).toMatchObject({ status, vehicle });
});

test('a late vehicle moves pickup and drop-off, a late ride the drop-off alone', () => {
  const before = delay(forNow, booked + 100, 60);
  expect(stateOf(before, 100)).toMatchObject({ pickupTs: booked + 300, dropoffTs: booked + 945 });
  // At 400 the rider is on board, so the 60 seconds lengthen the drive and the pickup stays at
  // 240.
  const during = delay(forNow, booked + 400, 60);
  expect(stateOf(during, 400)).toMatchObject({ pickupTs: booked + 240, dropoffTs: booked + 945 });
});

test('after a breakdown another vehicle comes', () => {
  // The disruption lasts from 60 to 180. The second vehicle needs 240 seconds more, so pickup is
  // at 420 and the ride is in progress from 465.
  const plan = breakDown(forNow, booked + 60, 120);
  const states = [59, 60, 180, 419, 465].map((seconds) => stateOf(plan, seconds));
  expect(states.map(({ status, vehicle }) => `${status} ${vehicle}`)).toEqual([
    'accepted 0',
    'serviceDisruption null',
    'accepted 1',
    'arriving 1',
    'inProgress 1',
  ]);
});

// Taken from the enum, so a new status is tested as well.
test.each(Object.values(RequestStatus))('a ride can be put into the state %s at once', (status) => {
  const details = { cancelledBy: 'admin', reason: 'other', notes: '' } as const;
  expect(rideAt(inState(forLater, booked, status, details), booked).status).toBe(status);
});
