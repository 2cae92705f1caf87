import type { Request } from '@/domain/records/Request';
import { startSandbox, type Sandbox } from './server';

const start = 1_780_000_000;
let sandbox: Sandbox;
let authorization = '';

beforeAll(async () => {
  sandbox = await startSandbox({ now: start, frozen: true });
  authorization = `Bearer ${(await send('POST', '/control/tokens', {})).body.token}`;
});
afterAll(() => sandbox.close());
beforeEach(() => send('POST', '/control/reset', { seed: 'full' }));

async function send(method: string, path: string, body?: unknown) {
  const response = await fetch(sandbox.regional + path, {
    method,
    headers: { 'Content-Type': 'application/json', Authorization: authorization },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  return { status: response.status, body: text && JSON.parse(text) };
}

const advance = (seconds: number) => send('POST', '/control/clock/advance', { seconds });

const trip = new URLSearchParams({
  requestedPickupAddress: 'Here',
  requestedPickupLatitude: '49.2730',
  requestedPickupLongitude: '-123.1030',
  requestedDropoffAddress: 'There',
  requestedDropoffLatitude: '49.2810',
  requestedDropoffLongitude: '-123.0800',
  'riders[]': JSON.stringify({ type: 'adult', count: 2 }),
  createdInterface: 'riderInterface',
});

async function offersOf(rest = {}) {
  const { body } = await send('GET', `/v1/estimates/services?${trip}`);
  const query = new URLSearchParams({ serviceId: body.services[0].serviceId, ...rest });
  return send('GET', `/v1/estimates/bookingOptions?${trip}&${query}`);
}

async function book(payment: object = { paymentMethodId: null }, rest = {}) {
  const { payload } = (await offersOf(rest)).body.bookingOptions[0];
  const riders = payload.riders;
  return send('POST', '/v1/requests', { estimateId: payload.id, riders, metadata: {}, ...payment });
}

test('a booked ride comes, follows its route and asks for a review', async () => {
  const { body: ride } = await book();
  expect(ride).toMatchObject({ status: 'processing', numRiders: 2, matchCutoffTs: start + 120 });
  expect((await send('GET', `/v1/requests/${ride.id}/vehicleLocation`)).status).toBe(404);

  await advance(100);
  const coming = (await send('GET', `/v1/requests/${ride.id}`)).body;
  expect(coming).toMatchObject({ status: 'accepted', pickupEta: start + 240 });
  const first = (await send('GET', `/v1/requests/${ride.id}/vehicleLocation`)).body;
  await advance(60);
  const second = (await send('GET', `/v1/requests/${ride.id}/vehicleLocation`)).body;
  expect(second.location).not.toEqual(first.location);

  await advance(coming.dropoffEta - start - 160);
  const done = (await send('GET', `/v1/requests/${ride.id}`)).body;
  expect(done).toMatchObject({ status: 'completed', shouldRiderReview: true });
  await send('POST', '/v1/reviews/', { requestId: ride.id, comment: null, rating: 1, tags: [] });
  expect((await send('GET', `/v1/requests/${ride.id}`)).body.shouldRiderReview).toBe(false);
});

const methodEnding = async (digits: string) =>
  (await send('GET', '/v1/paymentMethods')).body.data.find(
    (method: { last4Digits?: string }) => method.last4Digits === digits,
  ).id;

describe('paying', () => {
  const charge = async (digits: string, amount: number) =>
    send('POST', '/v1/charges', {
      paymentMethodId: await methodEnding(digits),
      amount,
      currency: 'cad',
    });

  test('a charge pays for one ride', async () => {
    const { id: chargeId } = (await charge('4242', 5000)).body;
    expect((await book({ chargeId })).status).toBe(201);
    expect((await book({ chargeId })).body.name).toBe('PaymentMethodError');
  });

  test('a charge below the price, or one that waits for the rider, buys nothing', async () => {
    const small = (await charge('4242', 1)).body;
    expect((await book({ chargeId: small.id })).body.name).toBe('InsufficientChargeError');
    const waiting = (await charge('3155', 5000)).body;
    expect(waiting.status).toBe('requiresAction');
    expect((await book({ chargeId: waiting.id })).body.name).toBe('PaymentMethodError');
    const secret = encodeURIComponent(waiting.actionRequired.clientSecret);
    await send('POST', `/outside/confirm?clientSecret=${secret}`);
    expect((await book({ chargeId: waiting.id })).status).toBe(201);
  });

  test('a declined card is told with a message', async () => {
    const answer = await charge('0002', 500);
    expect(answer).toMatchObject({
      status: 400,
      body: { name: 'PaymentMethodError', message: 'Your card was declined.' },
    });
  });

  test('after a change of prices an older offer can’t be bought', async () => {
    const before = (await offersOf()).body.bookingOptions[0].payload;
    await send('PUT', '/control/scenarios/priceChange', {});
    const wish = { estimateId: before.id, riders: before.riders, paymentMethodId: null };
    expect((await send('POST', '/v1/requests', wish)).body.name).toBe('InsufficientChargeError');
    const after = (await offersOf()).body.bookingOptions[0].payload;
    expect(after.fare.total).toBe(before.fare.total * 1.2);
    expect((await book()).status).toBe(201);
  });
});

test('a journey books a ride for its on-demand leg, and takes it back', async () => {
  const query = new URLSearchParams({
    startLatitude: '49.2667',
    startLongitude: '-123.1300',
    endLatitude: '49.2820',
    endLongitude: '-123.0800',
  });
  const options = (await send('GET', `/v1/journeyOptions?${query}`)).body.data;
  const mixed = options.find(
    ({ legs }: { legs: { mode: string }[] }) => legs[0]?.mode === 'onDemand',
  );
  const [, bus] = mixed.legs;
  const estimate = (await offersOf()).body.bookingOptions[0].payload;
  const { body: journey } = await send('POST', '/v1/journeys', {
    ...mixed,
    scheduledMinStartTs: mixed.scheduledStartTs,
    scheduledMaxEndTs: mixed.scheduledEndTs,
    legs: [
      { ...estimate, mode: 'onDemand', estimateId: estimate.id },
      { ...bus, initialStartTs: bus.startTs },
    ],
    paymentMethodId: null,
  });
  expect((await send('GET', '/v1/journeys/active')).body.data).toMatchObject([{ id: journey.id }]);
  expect(journey.legs[0].status).toBe('processing');
  expect(journey.legs[1].nextDepartures[0].ts).toBe(bus.startTs);

  const cancellation = { cancelledBy: 'rider', cancellationReason: 'other' };
  await send('PATCH', `/v1/journeys/${journey.id}`, cancellation);
  expect((await send('GET', '/v1/journeys/active')).body.data).toEqual([]);
  const ride = (await send('GET', `/v1/requests/${journey.requestIds[0]}`)).body;
  expect(ride.status).toBe('cancelled');
});

test('a day ticket is good until midnight where it was bought', async () => {
  const options = {
    ticketOption: { name: 'City' },
    expiryOption: { name: 'Day' },
    riderOption: { name: 'Adult' },
  };
  const paymentMethodId = await methodEnding('4242');
  const { body } = await send('POST', '/v1/ticketInstances', { ...options, paymentMethodId });
  await send('POST', `/v1/ticketInstances/${body.id}/activate`);
  const { expiryTs } = (await send('GET', `/v1/ticketInstances/${body.id}`)).body;
  const shown = new Date(expiryTs * 1000).toLocaleString('sv', { timeZone: 'America/Vancouver' });
  expect(shown).toBe('2026-05-28 23:59:59');
});

test('for a chosen time the free times around it are offered too', async () => {
  const wanted = start + 1000;
  const { bookingOptions } = (await offersOf({ requestedPickupTs: String(wanted) })).body;
  const times = bookingOptions.map(
    ({ timeWindow }: { timeWindow: { requestedTs: number; isDesiredWindow: boolean } }) => [
      timeWindow.requestedTs - wanted,
      timeWindow.isDesiredWindow,
    ],
  );
  expect(times).toEqual([
    [-900, false],
    [0, true],
    [900, false],
    [1800, false],
  ]);
});

test('the minute that has just passed still means now', async () => {
  const { bookingOptions } = (await offersOf({ requestedPickupTs: String(start - 50) })).body;
  expect(bookingOptions).toMatchObject([{ timeWindow: { isDesiredWindow: true } }]);
  expect(bookingOptions[0].payload.estimatedPickupTime.ts).toBeGreaterThan(start);
});

test('of the seeded rides only one is on its way', async () => {
  const { body } = await send('GET', '/control/records/requests');
  const isSoon = ({ status, estimatedPickupTime }: Request) =>
    status === 'accepted' && estimatedPickupTime.ts < start + 3600;
  expect(body.filter(isSoon)).toHaveLength(1);
});

test.each([
  ['bannedRider', 403, 'UserBannedError'],
  ['closedService', 400, 'RequestNotInServiceHoursError'],
])('%s answers %d %s', async (scenario, status, name) => {
  await send('PUT', `/control/scenarios/${scenario}`, {});
  expect(await offersOf()).toMatchObject({ status, body: { name } });
});

test.each([
  ['noDrivers', 120, { status: 'noDriversAvailable' }],
  ['cancelledByOrganization', 60, { cancellationDetails: { cancelledBy: 'admin' } }],
  ['disruption', 60, { status: 'serviceDisruption', vehicleId: null }],
  ['outsideProvider', 30, { isExternallyDispatched: true }],
])('with %s a ride ends up so after %d seconds', async (scenario, seconds, expected) => {
  const { body } = await send('POST', '/control/rides', { scenario });
  await advance(seconds);
  expect((await send('GET', `/v1/requests/${body.id}`)).body).toMatchObject(expected);
});
