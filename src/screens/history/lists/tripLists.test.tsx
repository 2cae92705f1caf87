import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { listJourney } from '@/app/requests/journeys';
import { listRequests } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Journey, OnDemandLeg } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { PastTripsView } from './PastTripsView';
import { ScheduledTripsListView } from './ScheduledTripsListView';

jest.mock('@/app/requests/journeys');
jest.mock('@/app/requests/rides');
jest.mock('@/device/calendar');

const HOUR = 3600;
const NOON = Date.parse('2026-03-11T12:00Z') / 1000;

const journeyAt = (hour: number, fields: Partial<Journey> = {}) =>
  ({
    id: `journey ${hour}`,
    requestIds: [],
    legs: [],
    scheduledStartTs: NOON + hour * HOUR,
    scheduledMinStartTs: NOON + hour * HOUR,
    scheduledEndTs: NOON + (hour + 0.5) * HOUR,
    scheduledMaxEndTs: NOON + (hour + 1) * HOUR,
    requestedStartAddress: `journey ${hour}`,
    ...fields,
  }) as Journey;
const rideAt = (hour: number, fields: Partial<Request> = {}) =>
  ({
    id: `ride ${hour}`,
    estimateId: null,
    requestedPickupTs: NOON + hour * HOUR,
    requestedPickupAddress: `ride ${hour}`,
    estimatedDropoffTime: { ts: NOON, minTs: NOON, maxTs: NOON },
    ...fields,
  }) as Request;

type Query = { skip: number; limit: number };
const answer =
  <Row,>(records: Row[]) =>
  async (query: object) => {
    const { skip, limit } = query as Query;
    return { data: records.slice(skip, skip + limit), total: records.length, skip, limit };
  };
const hold = (journeys: Journey[], rides: Request[]) => {
  jest.mocked(listJourney).mockImplementation(answer(journeys));
  jest.mocked(listRequests).mockImplementation(answer(rides));
};
const countUp = (length: number) => Array.from({ length }, (_, at) => -at);

const openPastTrips = async () => {
  await render(<PastTripsView handleNavigateTrip={jest.fn()} />);
  await reachEnd();
};
const getList = () => screen.getByTestId('pastTripsList');
const reachEnd = () => act(async () => fireEvent(getList(), 'endReached'));
/** The finger leaves a list of 1500 points, of which 400 show. */
const dragTo = (y: number) =>
  act(async () =>
    fireEvent(getList(), 'scrollEndDrag', {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 1500 },
        layoutMeasurement: { height: 400 },
      },
    }),
  );
const getRows = (): string[] => getList().props.data.map(({ id }: { id: string }) => id);
const getSkips = (list: typeof listJourney | typeof listRequests) =>
  jest.mocked(list).mock.calls.map(([query]) => (query as Query).skip);

beforeEach(() => {
  jest.useFakeTimers({ now: NOON * 1000 });
  jest.resetAllMocks();
});

test('pages of journeys and rides are merged one by one, as long as there are more', async () => {
  hold(
    countUp(25).map((hour) => journeyAt(hour)),
    [rideAt(-0.5), rideAt(-1), rideAt(-12)],
  );
  await openPastTrips();
  expect(getRows().slice(0, 4)).toEqual(['journey 0', 'ride -0.5', 'journey -1', 'ride -1']);
  expect(getRows()).toHaveLength(13);

  for (let times = 0; times < 4; times += 1) await reachEnd();
  expect(getRows().slice(12, 14)).toEqual(['ride -12', 'journey -10']);
  expect(getRows()).toHaveLength(28);
  expect(getSkips(listJourney)).toEqual([0, 10, 20]);
  expect(getSkips(listRequests)).toEqual([0]);
});

test('the rides of a journey don’t show beside it', async () => {
  hold([journeyAt(-1, { requestIds: ['ride -1'] })], [rideAt(-1), rideAt(-2)]);
  await openPastTrips();
  expect(getRows()).toEqual(['journey -1', 'ride -2']);
});

test('a page that came in half is fetched whole, once the rider asks for it', async () => {
  hold(
    countUp(12).map((hour) => journeyAt(hour)),
    countUp(12).map((hour) => rideAt(hour)),
  );
  await openPastTrips();
  jest.mocked(listRequests).mockRejectedValueOnce(new Error('No connection'));
  await reachEnd();
  await reachEnd();
  expect(getRows()).toHaveLength(20);
  expect(getSkips(listRequests)).toEqual([0, 10]);

  await dragTo(600);
  expect(getSkips(listRequests)).toEqual([0, 10]);
  await dragTo(900);
  expect(getSkips(listJourney)).toEqual([0, 10, 10]);
  expect(getRows()).toHaveLength(24);
  expect(screen.queryByText('Retry')).toBeNull();
});

const openTripsToCome = () =>
  render(<ScheduledTripsListView handleNavigateTrip={jest.fn()} handleBookTrip={jest.fn()} />);

test.each([
  ['past trips', openPastTrips, 'No Trips Found'],
  ['trips to come', openTripsToCome, 'You have no scheduled trips'],
])('%s that couldn’t be had don’t pass for none', async (_, open, none) => {
  hold([], [rideAt(5)]);
  jest.mocked(listRequests).mockRejectedValueOnce(new Error('No connection'));
  await open();
  const retry = await screen.findByText('Retry');
  expect(screen.queryByText(none)).toBeNull();

  await act(async () => fireEvent.press(retry));
  expect(screen.getByText('ride 5')).toBeOnTheScreen();
});

test('trips to come stay in place while more of them load, and say so once cancelled', async () => {
  hold(
    [journeyAt(1)],
    countUp(12).map((hour) => rideAt(2 - hour)),
  );
  await render(
    <ScheduledTripsListView
      handleNavigateTrip={(_, onCancelled) => onCancelled()}
      handleBookTrip={jest.fn()}
    />,
  );
  const row = await screen.findByText('ride 2');
  jest.mocked(listRequests).mockReturnValueOnce(new Promise(() => {}));
  await act(async () => fireEvent(screen.getByTestId('scheduledTripsList'), 'endReached'));
  expect(row).toBeOnTheScreen();

  for (const name of ['ride 2', 'journey 1']) await fireEvent.press(screen.getByText(name));
  expect(screen.getAllByText('This trip has been cancelled')).toHaveLength(2);
});

/** A journey whose only ride stands so. */
const journeyWithRide = (hour: number, ride: Request) =>
  journeyAt(hour, {
    requestIds: [ride.id],
    legs: [{ mode: 'onDemand', estimateId: ride.estimateId, status: ride.status } as OnDemandLeg],
  });

test('a trip to come that fails while the list shows says so', async () => {
  const legRide = rideAt(3, { status: 'accepted', estimateId: 'leg' });
  hold(
    [journeyWithRide(3, legRide)],
    [rideAt(1, { status: 'accepted' }), rideAt(2, { status: 'accepted' })],
  );
  await openTripsToCome();
  await screen.findByText('ride 2');
  for (const ride of [rideAt(2), legRide]) {
    RequestStore.awaitRides([ride]);
    const failed: Request = { ...ride, status: 'noDriversAvailable' };
    await act(async () => runInAction(() => RequestStore.requestMap.set(failed.id, failed)));
    await act(async () => RequestStore.clear());
  }
  expect(screen.getAllByText('No Drivers Available')).toHaveLength(1);
  expect(screen.getAllByText('No drivers available')).toHaveLength(1);
});

test('a ride that the agency has booked far ahead is one to count on, once the rider has read of it', async () => {
  hold([], [rideAt(90, { status: 'accepted' })]);
  await openTripsToCome();
  await screen.findByText('ride 90');
  expect(RequestStore.awaitedIds).toContain('ride 90');
});

test.each([
  ['under way', journeyAt(-0.5), 'In Progress'],
  ['cancelled', journeyAt(-0.5, { cancelledTs: NOON }), 'This trip has been cancelled'],
  [
    'whose ride is cancelled',
    journeyWithRide(-0.5, rideAt(-0.5, { status: 'cancelled' })),
    'Ride cancelled',
  ],
  ['under way, of which no leg is told', journeyAt(-0.5, { legs: undefined }), 'In Progress'],
  ['without a vehicle', rideAt(1, { status: 'noDriversAvailable' }), 'No Drivers Available'],
])('a trip %s says so', async (_, trip, text) => {
  hold('estimateId' in trip ? [] : [trip], 'estimateId' in trip ? [trip] : []);
  await openPastTrips();
  expect(screen.getByText(text)).toBeOnTheScreen();
});
