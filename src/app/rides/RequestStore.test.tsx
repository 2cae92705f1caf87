import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { shareStandIn } from '../../../test/standIn';
import { wishRide } from '../../../test/wishRide';
import { RequestStoreClass } from './RequestStore';
import { RideCalls } from './RideCalls';

jest.mock('@/app/requests/timeouts', () => ({ READ_TIMEOUT: 1, WRITE_TIMEOUT: 1 }));

const platform = shareStandIn();
let store: RequestStoreClass;

beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  await platform.control('PUT', 'clock', { frozen: true });
  await platform.signIn();
  store = new RequestStoreClass();
});
// Without a ride to come nothing is polled any more.
afterEach(() => store.clear());

const control = <T,>(method: string, call: string, body?: object) =>
  platform.control<T>(method, call, body);
const bookRide = (wish = {}) => control<Request>('POST', 'rides', wish);
const setStatus = (id: string, status: string, details = {}) =>
  control('POST', `requests/${id}/status`, { status, ...details });
const getServerRides = () => control<Request[]>('GET', 'records/requests');
const fail = (fault: object) => control('POST', 'faults', fault);

describe('an answer that says the same', () => {
  const Ride = observer(() => <Text>{JSON.stringify(store.activeRequest)}</Text>);
  const Others = observer(() => (
    <Text>
      {[...store.requestMap.values()].map(({ id, status }) => `${id} ${status}`)}
      {store.lastCompletedRequest?.id}
      {`${store.hasScheduledRequests} ${store.isLoaded}`}
    </Text>
  ));

  test('makes React commit nothing; a change does', async () => {
    const { id } = await bookRide();
    await setStatus((await bookRide()).id, 'completed');
    // The second time the active ride moves to the first place.
    await store.refreshData();
    await store.refreshData();
    const onCommit = jest.fn();
    render(
      <Profiler id="rides" onRender={onCommit}>
        <Ride />
        <Others />
      </Profiler>,
    );
    expect(store.activeRequest?.id).toBe(id);
    expect(onCommit).toHaveBeenCalledTimes(1);

    await act(() => store.refreshActiveRequest());
    await act(() => store.refreshData());
    expect(onCommit).toHaveBeenCalledTimes(1);

    await setStatus(id, 'arriving');
    await act(() => store.refreshActiveRequest());
    expect(onCommit).toHaveBeenCalledTimes(2);
    expect(store.activeRequest?.status).toBe('arriving');
  });
});

describe('a refresh', () => {
  test('shows how the active ride ended, and forgets it with the next one', async () => {
    const { id } = await bookRide();
    await store.refreshData();
    await setStatus(id, 'cancelled');
    await store.refreshData();
    expect(store.activeRequest).toBeNull();
    expect(store.requestMap.get(id)?.status).toBe('cancelled');
    store.stopAwaiting([id]);
    await store.refreshData();
    expect(store.requestMap.size).toBe(0);
  });

  test('without any answer keeps the rides, and doesn’t count as loaded', async () => {
    await control('PUT', 'scenarios/offline');
    await store.refreshData();
    expect(store.isLoaded).toBe(false);

    await control('DELETE', 'scenarios/offline');
    const { id } = await bookRide();
    await store.refreshData();
    expect(store.isLoaded).toBe(true);
    await control('PUT', 'scenarios/offline');
    await store.refreshData();
    expect(store.activeRequest?.id).toBe(id);
  });

  test.each([
    { unanswered: 'requests', status: 'arriving' },
    { unanswered: 'requests/*', status: 'arriving' },
  ])('without an answer from $unanswered takes over the rest', async ({ unanswered, status }) => {
    const { id } = await bookRide();
    await store.refreshData();
    await setStatus(id, status);
    await fail({ path: unanswered, effect: { status: 503 } });
    await store.refreshData();
    expect(store.activeRequest).toMatchObject({ id, status });
  });

  test('drops an active ride that is there no more, and goes on', async () => {
    const { id } = await bookRide();
    await store.refreshData();
    await control('DELETE', `records/requests/${id}`);
    const next = await bookRide();
    await store.refreshData();
    expect([...store.requestMap.keys()]).toEqual([next.id]);
  });

  test('notices that a ride has come near, though nothing about it changed', async () => {
    const now = Math.floor(Date.now() / 1000);
    const { id } = await bookRide({ pickupTs: now + 1900 });
    await store.refreshData();
    expect(store.activeRequest).toBeNull();

    const clock = jest.spyOn(Date, 'now').mockReturnValue((now + 200) * 1000);
    await store.refreshActiveRequest();
    expect(store.activeRequest?.id).toBe(id);
    clock.mockRestore();
  });

  test('that ends after its session is dropped', async () => {
    await bookRide();
    const refreshed = store.refreshData();
    AuthenticatorHelper.clear();
    await refreshed;
    expect(store.requestMap.size).toBe(0);
    await expect(store.refreshData()).rejects.toThrow('not currently defined');
  });
});

describe('a ride that fails', () => {
  const HOUR_AHEAD = 3600;
  const bookLater = async (seconds: number) =>
    bookRide({ pickupTs: Math.floor(Date.now() / 1000) + seconds });

  test.each([
    { ahead: 60, status: 'noDriversAvailable' },
    { ahead: HOUR_AHEAD, status: 'noDriversAvailable' },
    { ahead: HOUR_AHEAD, status: 'cancelled', details: { cancelledBy: 'driver' } },
  ])('$ahead seconds ahead, $status, is there until the rider knows', async (row) => {
    await bookLater(30);
    const { id } = await bookLater(row.ahead);
    await store.refreshData();
    await setStatus(id, row.status, row.details);
    await fail({ path: `requests/${id}`, times: 1, effect: { refuse: true } });
    await store.refreshData();
    expect(store.untoldFailure).toBeNull();
    await store.refreshData();
    await store.refreshData();
    expect(store.untoldFailure).toMatchObject({ id, status: row.status });

    store.stopAwaiting([id]);
    await store.refreshData();
    expect(store.untoldFailure).toBeNull();
  });

  test('is asked for alone only while the list of the next rides doesn’t tell of it', async () => {
    for (let at = 1; at <= 7; at += 1) await bookLater(at * HOUR_AHEAD);
    const rides = await getServerRides();
    store.awaitRides(rides);
    const countCalls = async () => {
      await control('DELETE', 'calls');
      await store.refreshData();
      const calls = await control<{ path: string }[]>('GET', 'calls');
      return calls.filter(({ path }) => path.includes('requests/')).length;
    };
    expect(await countCalls()).toBe(0);

    const [, , third] = rides.sort((one, other) => one.requestedPickupTs - other.requestedPickupTs);
    await setStatus(third!.id, 'cancelled');
    expect(await countCalls()).toBe(1);
    expect(store.untoldFailure?.id).toBe(third!.id);
  });

  test('and was due more than a day ago is no news', async () => {
    const { id } = await bookLater(60);
    await store.refreshData();
    await setStatus(id, 'cancelled');
    const clock = jest.spyOn(Time, 'getNowTs').mockReturnValue(Time.getNowTs() + 90_000);
    // The phone lay in a pocket, and the app asks for the ride that it still shows.
    await store.refreshActiveRequest();
    expect(store.requestMap.get(id)?.status).toBe('cancelled');
    expect(store.untoldFailure).toBeNull();

    store.clear();
    await store.refreshData();
    expect(store.untoldFailure).toBeNull();
    expect(store.awaitedIds).toEqual([]);
    clock.mockRestore();
  });

  test.each([0, 5])(
    'is news, though it was due long ago, if the agency has moved it since, behind %i others',
    async (others) => {
      const { id } = await bookLater(HOUR_AHEAD);
      for (let at = 1; at <= others; at += 1) await bookLater(200_000);
      await store.refreshData();
      const requestedPickupTs = Time.getNowTs() + 250_000;
      await control('PATCH', `records/requests/${id}`, { requestedPickupTs });
      await store.refreshData();
      expect(store.requestMap.get(id)?.requestedPickupTs).toBe(requestedPickupTs);
      store.clear();
      const clock = jest.spyOn(Time, 'getNowTs').mockReturnValue(Time.getNowTs() + 100_000);
      for (const ride of await getServerRides()) {
        await setStatus(ride.id, ride.id === id ? 'cancelled' : 'completed');
      }
      await store.refreshData();
      const told = store.untoldFailure?.id;
      clock.mockRestore();
      expect(told).toBe(id);
    },
  );

  test('while its rider is signed out is found once they are back, and by nobody else', async () => {
    const { id } = await bookLater(60);
    await store.refreshData();
    AuthenticatorHelper.clear();
    store.clear();
    AuthenticatorHelper.setUserId('somebody else');
    expect(store.awaitedIds).toEqual([]);

    await setStatus(id, 'cancelled');
    await platform.signIn();
    await store.refreshData();
    expect(store.untoldFailure?.id).toBe(id);
  });

  test('waits for its rider also while an answer for the one before them is on its way', async () => {
    const { id } = await bookLater(60);
    await store.refreshData();
    await setStatus(id, 'cancelled');
    store.clear();
    const [, other] = await control<{ id: string }[]>('GET', 'records/riders');
    await platform.signIn({ riderId: other!.id });
    await fail({ path: 'requests', effect: { delay: 200 } });
    const refreshed = store.refreshData();
    await platform.signIn();
    await refreshed;
    await store.refreshData();
    expect(store.untoldFailure?.id).toBe(id);
  });

  test.each([
    { status: 'cancelled', details: { cancelledBy: 'rider' } },
    { status: 'completed', details: {} },
  ])('is none that is $status by $details', async ({ status, details }) => {
    const { id } = await bookLater(HOUR_AHEAD);
    await store.refreshData();
    await setStatus(id, status, details);
    await store.refreshData();
    expect(store.requestMap.get(id)?.status).toBe(status);
    expect(store.untoldFailure).toBeNull();
    expect(store.awaitedIds).toEqual([]);
  });
});

describe('booking', () => {
  const wish = async () => (await wishRide()).body;

  test.each([
    { effect: { lose: true } },
    { effect: { body: 'empty' } },
    { effect: { body: 'truncated' } },
    { effect: { body: 'id' } },
    { effect: { delay: 1500 } },
  ])('a booking whose answer suffers from $effect is found again', async ({ effect }) => {
    await fail({ path: 'requests', method: 'POST', times: 1, effect });
    const body = await wish();
    const request = await store.createRequest(body);
    expect(request.estimateId).toBe(body.estimateId);
    expect(store.activeRequest?.id).toBe(request.id);
    expect(await getServerRides()).toHaveLength(1);
  });

  test('a ride without a driver from the first is told as one that failed', async () => {
    const { id } = await store.createRequest(await wish());
    const ride = await setStatus(id, 'noDriversAvailable');
    store.clear();
    jest.spyOn(RideCalls.prototype, 'book').mockResolvedValueOnce(ride as Request);
    await store.createRequest(await wish());
    expect(store.untoldFailure?.id).toBe(id);
  });

  test('nothing is booked for a rider who has signed out before it was their turn', async () => {
    const body = await wish();
    const refreshed = store.refreshData();
    const created = store.createRequest(body);
    AuthenticatorHelper.clear();
    await expect(created).rejects.toThrow('signed out');
    await refreshed;
    expect(await getServerRides()).toEqual([]);
  });

  test('a refusal is no reason to look', async () => {
    await fail({ path: 'requests', method: 'POST', effect: { status: 400, message: 'Full' } });
    const body = await wish();
    await control('DELETE', 'calls');
    await expect(store.createRequest(body)).rejects.toThrow('Full');
    expect(await control('GET', 'calls')).toHaveLength(1);
  });

  test('a change whose answer gets lost counts when the ride shows it', async () => {
    const { id } = await store.createRequest(await wish());
    await setStatus(id, 'accepted');
    const riders = [{ type: 'adult', count: 2 }] as Request['riders'];
    await fail({ path: 'requests/*', method: 'PATCH', times: 1, effect: { refuse: true } });
    await expect(store.updateRequest(id, { riders, paymentMethodId: null })).rejects.toThrow();
    await fail({ path: 'requests/*', method: 'PATCH', times: 1, effect: { lose: true } });
    await store.updateRequest(id, { riders, paymentMethodId: null });
    expect(store.requestMap.get(id)?.riders).toEqual(riders);

    await fail({ path: 'requests/*', method: 'PATCH', times: 1, effect: { body: 'id' } });
    await store.updateRequest(id, { accessibilityFeatures: [] });
    expect(store.activeRequest).toMatchObject({ id, riders });
    expect(await store.updateRequest('unknown', { riders })).toBeUndefined();
  });

  test('operations wait for each other', async () => {
    const created = store.createRequest(await wish());
    const [ride] = await Promise.all([
      created,
      created.then(({ id }) => store.updateRequestOptimistically(id, { notes: 'first' })),
      store.refreshData(),
    ]);
    expect(store.requestMap.get(ride.id)?.notes).toBe('first');
  });
});

describe('which ride counts', () => {
  const now = 1_800_000_000;
  const ride = (id: string, status: string, requestedPickupTs: number, ts: number) =>
    ({ id, status, requestedPickupTs, estimatedPickupTime: { ts } }) as Request;
  const hold = (...rides: Request[]) =>
    runInAction(() => rides.forEach((each) => store.requestMap.set(each.id, each)));

  beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(now * 1000));
  afterEach(() => jest.restoreAllMocks());

  test.each([
    {
      name: 'the earliest estimate',
      rides: [ride('a', 'accepted', now, 9), ride('b', 'processing', now + 5, 8)],
      active: 'b',
    },
    {
      name: 'the first of two',
      rides: [ride('a', 'accepted', now, 9), ride('b', 'accepted', now, 9)],
      active: 'a',
    },
    { name: 'in 30 minutes', rides: [ride('a', 'accepted', now + 1800, 9)], active: 'a' },
    { name: 'a second later', rides: [ride('a', 'accepted', now + 1801, 9)], active: undefined },
    { name: 'over', rides: [ride('a', 'noDriversAvailable', now, 9)], active: undefined },
  ])('$name: $active is active', ({ rides, active }) => {
    hold(...rides);
    expect(store.activeRequest?.id).toBe(active);
  });

  test('the last completed ride had the latest pickup', () => {
    hold(ride('a', 'completed', 1, 5), ride('b', 'completed', 2, 7), ride('c', 'cancelled', 3, 9));
    expect(store.lastCompletedRequest?.id).toBe('b');
    expect(store.hasScheduledRequests).toBe(false);
  });
});
