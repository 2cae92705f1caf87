import { runInAction } from 'mobx';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Charge } from '@/domain/records/Charge';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { HOUR, MINUTE } from '@/domain/time/units';
import { shareStandIn } from '../../../test/standIn';
import { wishRide } from '../../../test/wishRide';
import { OpenBookingStore } from './OpenBookingStore';
import { purchaseRequest } from './purchaseRequest';
import { RequestStore } from './RequestStore';

jest.mock('@/app/requests/timeouts', () => ({ READ_TIMEOUT: 1, WRITE_TIMEOUT: 1 }));

const platform = shareStandIn();
const { round } = Math;
const TOMORROW = round(Date.now() / 1000 / HOUR) * HOUR + 24 * HOUR;

let card: PaymentMethod;
let otherCard: PaymentMethod;

beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  await platform.signIn();
  [card, otherCard] = [await addCard(), await addCard()];
});
afterEach(() => {
  RequestStore.clear();
  OpenBookingStore.forget(...OpenBookingStore.bookings);
  OpenChargeStore.forget(...OpenChargeStore.charges.map(({ id }) => id));
});

const addCard = () =>
  platform.control<PaymentMethod>('POST', 'records/paymentMethods', {
    status: 'valid',
    supportedPaymentFlows: ['clientHandled'],
  });
const getRides = () => platform.control<Request[]>('GET', 'records/requests');
const countCharges = async () =>
  (await platform.control<Charge[]>('GET', 'records/charges')).length;

interface Press {
  pickupTs?: number;
  dropoffLongitude?: number;
  method?: PaymentMethod | null;
  amount?: number;
}

async function press({ method = card, amount = 5000, ...trip }: Press = {}) {
  const { estimate, body } = await wishRide(trip);
  const plannedTs = trip.pickupTs ? estimate.estimatedPickupTime.ts : null;
  return purchaseRequest(method, { amount, currency: 'cad' }, body, plannedTs);
}

/** The platform books, and neither its answer nor a look gets through. */
async function loseBooking(trip: Press = {}): Promise<Request> {
  await platform.disturb('POST', 'requests', { lose: true });
  await platform.disturb('GET', 'requests', { refuse: true });
  await expect(press(trip)).rejects.toThrow('Cannot reach network.');
  RequestStore.clear();
  return (await getRides())[0]!;
}

/** What the device keeps, and nothing else. */
function restart() {
  RequestStore.clear();
  for (const store of [OpenBookingStore, OpenChargeStore]) {
    const stored = JSON.parse(JSON.stringify(store)) as typeof store;
    Object.assign(store, stored);
  }
}

const NOT_NAMED = { riders: null, accessibilityFeatures: null };

const tellsEarlier = {
  success: false,
  reason: {
    type: PaymentFailureType.EarlierBooking,
    message: expect.stringContaining('Nothing else was booked or charged.'),
  },
};

test.each<{ again: string; change: () => Press }>([
  { again: 'the same way', change: () => ({}) },
  { again: 'at another price', change: () => ({ amount: 4000 }) },
  { again: 'with another card', change: () => ({ method: otherCard }) },
  { again: 'in the vehicle', change: () => ({ method: null }) },
])('a lost ride is found after a restart by a rider who pays $again', async ({ change }) => {
  const { id } = await loseBooking();
  await platform.disturb('GET', 'requests', { refuse: true });
  await expect(press(change())).rejects.toThrow();
  restart();
  expect(await press(change())).toMatchObject({ success: true, value: { id } });
  expect(await getRides()).toHaveLength(1);
  expect(await countCharges()).toBe(1);
  expect(OpenChargeStore.charges).toEqual([]);
});

test('a lost ride without a charge is found after a restart, too', async () => {
  const { id } = await loseBooking({ method: null });
  restart();
  expect(await press({ method: null })).toMatchObject({ success: true, value: { id } });
  expect(await getRides()).toHaveLength(1);
});

test('a lost ride is found though its record leaves out who rides and what they need', async () => {
  const { id } = await loseBooking();
  await platform.control('PATCH', `records/requests/${id}`, NOT_NAMED);
  expect(await press()).toMatchObject({ success: true, value: { id } });
});

test('a lost ride that is found while the rider signs out is found again after their next sign-in', async () => {
  const { id } = await loseBooking();
  await platform.disturb('GET', 'requests', { delay: 300 });
  const { body } = await wishRide();
  const buy = () => purchaseRequest(card, { amount: 5000, currency: 'cad' }, body, null);
  const pressed = buy();
  // The look has to be on its way.
  await new Promise((resolve) => setTimeout(resolve, 100));
  AuthenticatorHelper.clear();
  await pressed.catch(() => {});

  await platform.signIn();
  expect(await buy()).toMatchObject({ success: true, value: { id } });
  expect(await getRides()).toHaveLength(1);
});

test('a lost ride is found though the rider has booked with another organisation since', async () => {
  const travelWith = (organizationId: string) =>
    runInAction(() => {
      AuthenticatorHelper.organization = { id: organizationId } as Organization;
    });
  travelWith('first');
  const { id } = await loseBooking({ method: null });
  travelWith('second');
  expect(await press({ pickupTs: TOMORROW, method: null })).toMatchObject({ success: true });
  travelWith('first');
  expect(await press({ method: null })).toMatchObject({ success: true, value: { id } });
});

test.each<{ wish: string; lost: Press; wanted: Press }>([
  {
    wish: 'a quarter later',
    lost: { pickupTs: TOMORROW },
    wanted: { pickupTs: TOMORROW + 15 * MINUTE },
  },
  {
    wish: 'next door',
    lost: { pickupTs: TOMORROW },
    wanted: { pickupTs: TOMORROW, dropoffLongitude: -123.082 },
  },
  { wish: 'now, not soon', lost: { pickupTs: round(Date.now() / 1000) + 600 }, wanted: {} },
  {
    wish: 'later, paid in the vehicle',
    lost: {},
    wanted: { pickupTs: TOMORROW, method: null },
  },
])(
  'a rider who now wants a ride $wish hears of the lost one before anything is booked',
  async (row) => {
    await loseBooking(row.lost);
    expect(await press(row.wanted)).toMatchObject(tellsEarlier);
    expect(await getRides()).toHaveLength(1);
    expect(await countCharges()).toBe(1);

    expect(await press(row.wanted)).toMatchObject({ success: true });
    expect(await getRides()).toHaveLength(2);
    expect(await countCharges()).toBe(row.wanted.method === null ? 1 : 2);
  },
);

test('a planned ride is the lost one, also when its offer has moved by some minutes', async () => {
  const { id } = await loseBooking({ pickupTs: TOMORROW });
  const moved = { pickupTs: TOMORROW + 3 * MINUTE };
  expect(await press(moved)).toMatchObject({ success: true, value: { id } });
  expect(await getRides()).toHaveLength(1);
});

test('a look that the platform refuses stops new bookings for a day, one without an answer for ever', async () => {
  const { id } = await loseBooking({ pickupTs: TOMORROW + 24 * HOUR });
  const lookMeets = async (effect: object) => {
    await platform.disturb('GET', 'requests', effect);
    return press({ pickupTs: TOMORROW, method: null });
  };
  const refused = { status: 500, message: 'Broken.' };
  await expect(lookMeets(refused)).rejects.toThrow();

  const clock = jest.spyOn(Time, 'getNowTs');
  clock.mockReturnValue(Time.getNowTs() + 25 * HOUR);
  await expect(lookMeets({ refuse: true })).rejects.toThrow();
  expect(await lookMeets(refused)).toMatchObject({ success: true });
  clock.mockRestore();

  expect(await press({ pickupTs: TOMORROW + 24 * HOUR })).toMatchObject({ value: { id } });
  expect(await getRides()).toHaveLength(2);
});

test('a lost ride that can’t be shown is told, and keeps nobody from booking', async () => {
  const { id } = await loseBooking();
  await platform.control('PATCH', `records/requests/${id}`, { fare: null });
  expect(await press()).toMatchObject(tellsEarlier);
  expect(RequestStore.requestMap.size).toBe(0);
  expect(await press()).toMatchObject({ success: true });
});

test.each(['cancelled', 'completed'])(
  'a lost ride that is %s by now is no ride to return, and its charge pays for no other',
  async (status) => {
    const { id } = await loseBooking();
    await platform.control('POST', `requests/${id}/status`, { status });
    const result = await press();
    expect(result).toMatchObject({ success: true, value: { id: expect.not.stringMatching(id) } });
    expect(await countCharges()).toBe(2);
    const calls = await platform.control<{ method: string; path: string; status: number }[]>(
      'GET',
      'calls',
    );
    expect(calls.filter(({ method, status: code }) => method === 'POST' && code >= 400)).toEqual(
      [],
    );
  },
);

test.each([{ effect: { status: 400, message: 'Full.' } }, { effect: { refuse: true } }])(
  'a charge that met $effect stays open, though the same offer was then paid in the vehicle',
  async ({ effect }) => {
    const { body } = await wishRide();
    const buy = (method: PaymentMethod | null) =>
      purchaseRequest(method, { amount: 5000, currency: 'cad' }, body, null);
    await platform.disturb('POST', 'requests', effect);
    await expect(buy(card)).rejects.toThrow('Your card may have been charged.');
    expect(await buy(null)).toMatchObject({ success: true });

    expect(await press({ pickupTs: TOMORROW })).toMatchObject({ success: true });
    expect(await countCharges()).toBe(1);
  },
);

test.each([
  { means: 'by card', getMethod: () => card, charges: 2 },
  { means: 'in the vehicle', getMethod: () => null, charges: 1 },
])(
  'a ride paid $means that failed is not what a later try at the same offer was charged for',
  async ({ getMethod, charges }) => {
    const { body } = await wishRide();
    const buy = (method: PaymentMethod | null) =>
      purchaseRequest(method, { amount: 5000, currency: 'cad' }, body, null);
    await buy(getMethod());
    const [failed] = await getRides();
    await platform.control('POST', `requests/${failed!.id}/status`, {
      status: 'noDriversAvailable',
    });
    await platform.disturb('POST', 'requests', { refuse: true });
    await expect(buy(card)).rejects.toThrow('Your card may have been charged.');

    expect(await buy(card)).toMatchObject({ success: true });
    expect(await countCharges()).toBe(charges);
  },
);

test('a ride that got lost while another one was booked beside it is found later', async () => {
  const later = await wishRide({ pickupTs: TOMORROW });
  const now = await wishRide();
  await platform.disturb('POST', 'requests', { lose: true });
  await platform.disturb('GET', 'requests', { refuse: true });
  const price = { amount: 5000, currency: 'cad' };
  const results = await Promise.allSettled([
    purchaseRequest(null, price, later.body, later.estimate.estimatedPickupTime.ts),
    purchaseRequest(card, price, now.body, null),
  ]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);

  expect(await press({ method: null, pickupTs: TOMORROW })).toMatchObject({ success: true });
  expect(await getRides()).toHaveLength(2);
});

test('a ride that the platform books after it was looked for is found by a later look', async () => {
  await platform.disturb('POST', 'requests', { status: 504 });
  await expect(press()).rejects.toThrow();
  const [open] = OpenBookingStore.bookings;
  await platform.disturb('POST', 'requests', { refuse: true });
  await expect(press()).rejects.toThrow();

  const { id } = await platform.control<Request>('POST', 'rides');
  const [estimateId] = open!.estimateIds;
  await platform.control('PATCH', `records/requests/${id}`, { estimateId });
  expect(await press({ pickupTs: TOMORROW })).toMatchObject(tellsEarlier);
});

test.each([
  { means: 'the same charge', getMethod: () => card, charges: 2 },
  { means: 'another card', getMethod: () => otherCard, charges: 2 },
  { means: 'cash', getMethod: () => null, charges: 1 },
])(
  'a ride that the second try at an offer got by $means is told once, and an unused charge pays for the next',
  async ({ getMethod, charges }) => {
    const { body } = await wishRide();
    const buy = (method: PaymentMethod | null) =>
      purchaseRequest(method, { amount: 5000, currency: 'cad' }, body, null);
    await platform.disturb('POST', 'requests', { refuse: true });
    await expect(buy(card)).rejects.toThrow();
    await platform.disturb('POST', 'requests', { lose: true });
    await platform.disturb('GET', 'requests', { refuse: true }, 1);
    await expect(buy(getMethod())).rejects.toThrow();

    expect(await buy(getMethod())).toMatchObject({ success: true });
    expect(await press({ pickupTs: TOMORROW })).toMatchObject({ success: true });
    expect(await countCharges()).toBe(charges);
  },
);
