import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { estimateServices, getBookingOptions } from '@/app/requests/estimates';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { shareStandIn } from '../../../test/standIn';
import { purchaseRequest } from './purchaseRequest';
import { RequestStore, RequestStoreClass } from './RequestStore';

jest.mock('@/app/requests/timeouts', () => ({ READ_TIMEOUT: 1, WRITE_TIMEOUT: 1 }));

const platform = shareStandIn();
let store: RequestStoreClass;

beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  await platform.control('PUT', 'clock', { frozen: true });
  await platform.signIn();
  store = new RequestStoreClass();
});
// Without an active ride nothing is polled any more.
afterEach(() => store.clear());

const control = <T,>(method: string, call: string, body?: object) =>
  platform.control<T>(method, call, body);
const bookRide = (wish = {}) => control<Request>('POST', 'rides', wish);
const setStatus = (id: string, status: string) =>
  control('POST', `requests/${id}/status`, { status });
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
    await store.refreshData();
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

describe('booking', () => {
  const NOW = {};
  const trip = {
    requestedPickupAddress: 'Here',
    requestedPickupLatitude: 49.273,
    requestedPickupLongitude: -123.103,
    requestedDropoffAddress: 'There',
    requestedDropoffLatitude: 49.281,
    requestedDropoffLongitude: -123.08,
    'riders[]': JSON.stringify({ type: 'adult', count: 1 }),
  };

  /** A booking at an estimate of its own. */
  const wish = async (): Promise<RequestBody> => {
    const { services } = await estimateServices(trip);
    const query = { ...trip, serviceId: services[0]?.serviceId };
    const { bookingOptions } = await getBookingOptions(query);
    const { payload } = bookingOptions[0] as { payload: Request };
    return {
      estimateId: payload.id,
      riders: payload.riders,
      accessibilityFeatures: [],
      requestedPickupLocation: payload.requestedPickupLocation,
      requestedDropoffLocation: payload.requestedDropoffLocation,
      paymentMethodId: null,
      metadata: {},
    } as unknown as RequestBody;
  };

  test.each([
    { effect: { lose: true } },
    { effect: { body: 'empty' } },
    { effect: { body: 'truncated' } },
    { effect: { body: 'id' } },
    { effect: { delay: 1500 } },
  ])('a booking whose answer suffers from $effect is found again', async ({ effect }) => {
    await fail({ path: 'requests', method: 'POST', times: 1, effect });
    const body = await wish();
    const request = await store.createRequest(body, NOW);
    expect(request.estimateId).toBe(body.estimateId);
    expect(store.activeRequest?.id).toBe(request.id);
    expect(await getServerRides()).toHaveLength(1);
  });

  test('when even the look gets no answer, the next try doesn’t book twice', async () => {
    await fail({ path: 'requests', method: 'POST', times: 1, effect: { lose: true } });
    await fail({ path: 'requests', method: 'GET', times: 2, effect: { refuse: true } });
    await expect(store.createRequest(await wish(), NOW)).rejects.toThrow();
    await expect(store.createRequest(await wish(), NOW)).rejects.toThrow();

    const request = await store.createRequest(await wish(), NOW);
    expect(await getServerRides()).toMatchObject([{ id: request.id }]);
  });

  /** The platform books, and nobody hears of it. */
  const loseBooking = async () => {
    await fail({ path: 'requests', method: 'POST', times: 1, effect: { lose: true } });
    await fail({ path: 'requests', method: 'GET', times: 1, effect: { refuse: true } });
    await expect(store.createRequest(await wish(), NOW)).rejects.toThrow();
    return (await getServerRides())[0]?.id ?? '';
  };

  const addCard = () =>
    control<PaymentMethod>('POST', 'records/paymentMethods', {
      status: 'valid',
      supportedPaymentFlows: ['clientHandled'],
    });

  test.each([
    { loss: 'a lost answer', restart: () => {} },
    { loss: 'a lost answer and a restart', restart: () => RequestStore.clear() },
  ])('a rider who presses again after $loss pays once', async ({ restart }) => {
    const card = await addCard();
    const price = { amount: 5000, currency: 'cad' };
    const press = async () => purchaseRequest(card, price, await wish(), NOW);

    await fail({ path: 'requests', method: 'POST', times: 1, effect: { lose: true } });
    await fail({ path: 'requests', method: 'GET', times: 2, effect: { refuse: true } });
    await expect(press()).rejects.toThrow();
    await expect(press()).rejects.toThrow();
    const [ride] = await getServerRides();
    restart();
    expect(await press()).toMatchObject({ success: true, value: { id: ride?.id } });
    expect(await getServerRides()).toHaveLength(1);
    expect(await control('GET', 'records/charges')).toHaveLength(1);
    RequestStore.clear();
  });

  test.each([
    { effect: { refuse: true }, reason: 'Cannot reach network. Please try again.' },
    { effect: { status: 400, message: 'Full.' }, reason: 'Full.' },
  ])('a charge left without a ride is told and pays for the next try: $reason', async (row) => {
    const card = await addCard();
    const press = async (amount: number) =>
      purchaseRequest(card, { amount, currency: 'cad' }, await wish(), NOW);

    await fail({ path: 'requests', method: 'POST', times: 1, effect: row.effect });
    await expect(press(5000)).rejects.toThrow(`${row.reason} Your card may have been charged.`);
    expect(await press(5000)).toMatchObject({ success: true });
    expect(await control('GET', 'records/charges')).toHaveLength(1);

    // It has paid for its ride, and never for another one.
    expect(await press(5000)).toMatchObject({ success: true });
    expect(await control('GET', 'records/charges')).toHaveLength(2);
    expect(await getServerRides()).toHaveLength(2);
    RequestStore.clear();
  });

  test('who was charged a price that is out of date by now is told', async () => {
    const tooLittle = { amount: 1, currency: 'cad' };
    const result = await purchaseRequest(await addCard(), tooLittle, await wish(), NOW);
    expect(result).toMatchObject({
      success: false,
      reason: { message: expect.stringMatching(/re-confirm payment. Your card may have been/) },
    });
  });

  test('a ride for another time is another ride than the lost one', async () => {
    const lostId = await loseBooking();
    const tomorrow = { requestedPickupTs: Math.floor(Date.now() / 1000) + 86_400 };
    const { id } = await store.createRequest(await wish(), tomorrow);
    expect(id).not.toBe(lostId);
    expect(store.requestMap.has(lostId)).toBe(true);
  });

  test('a lost booking that has been cancelled meanwhile is no ride to return', async () => {
    const lostId = await loseBooking();
    await setStatus(lostId, 'cancelled');
    expect((await store.createRequest(await wish(), NOW)).id).not.toBe(lostId);
  });

  test('nothing is booked for a rider who has signed out before it was their turn', async () => {
    const body = await wish();
    const refreshed = store.refreshData();
    const created = store.createRequest(body, NOW);
    AuthenticatorHelper.clear();
    await expect(created).rejects.toThrow('signed out');
    await refreshed;
    expect(await getServerRides()).toEqual([]);
  });

  test('a ride that the platform books after it was looked for is found by a later look', async () => {
    const body = await wish();
    await fail({ path: 'requests', method: 'POST', times: 1, effect: { status: 504 } });
    await expect(store.createRequest(body, NOW)).rejects.toThrow();
    expect(await store.findLostRequest(body, NOW)).toBeNull();

    const { id } = await control<Request>('POST', 'rides');
    await control('PATCH', `records/requests/${id}`, { estimateId: body.estimateId });
    expect(await store.findLostRequest(body, NOW)).toMatchObject({ id });
  });

  test('what never arrived fails, and the next try books', async () => {
    await fail({ path: 'requests', method: 'POST', times: 1, effect: { refuse: true } });
    await expect(store.createRequest(await wish(), NOW)).rejects.toThrow();
    await store.createRequest(await wish(), NOW);
    expect(await getServerRides()).toHaveLength(1);
  });

  test('a refusal is no reason to look', async () => {
    await fail({ path: 'requests', method: 'POST', effect: { status: 400, message: 'Full' } });
    const body = await wish();
    await control('DELETE', 'calls');
    await expect(store.createRequest(body, NOW)).rejects.toThrow('Full');
    expect(await control('GET', 'calls')).toHaveLength(1);
  });

  test('a change whose answer gets lost counts when the ride shows it', async () => {
    const { id } = await store.createRequest(await wish(), NOW);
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
    const created = store.createRequest(await wish(), NOW);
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
