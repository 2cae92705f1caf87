/*
 * Runs a pass store against a test platform whose records and charges are read through
 * `platform.control`, and whose answers are refused, lost or altered through `platform.disturb`.
 * The purchase tests let an answer go missing and then count allocations and charges, so that one
 * wish of the rider leads to one payment. The others check how held passes are sorted by time and
 * which passes may be bought. Before each test the platform is reset and signed in to, and only
 * then is a new store made.
 */
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { shareStandIn } from '../../../../test/standIn';
import { FarePassStoreClass } from './FarePassStore';

const platform = shareStandIn();

let store: FarePassStoreClass;
beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'full' });
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
  // A new instance instead of the shared `FarePassStore`, so that its maps and remembered
  // purchases start out empty.
  store = new FarePassStoreClass();
});

const listAllocations = () =>
  platform.control<FarePassAllocation[]>('GET', 'records/farePassAllocations');

/** A pass on sale, and its purchase by card. */
async function offer(type: FarePass['type']) {
  // `buy` reads the default payment method when it is called, so the methods have to be there by
  // then.
  await PaymentMethodStore.fetchPaymentMethods();
  await store.updateFarePasses();
  const pass = [...store.farePasses.values()].find((each) => each.type === type)!;
  const { id, cost, currency } = pass;
  // Reads `store` at each call: once a test has put another store in its place, the same `buy`
  // goes through that one.
  const buy = (method = PaymentMethodStore.defaultPaymentMethod!) =>
    store.buyFarePass(id, cost, currency, method);
  return { pass, buy };
}

test('a purchase without an answer is looked up before another one is paid for', async () => {
  const { pass: week, buy } = await offer('timeBased');
  expect(store.isFarePassPurchasable(week)).toBe(true);
  // Purchases are counted as a difference, since the seed brings allocations of its own.
  const before = (await listAllocations()).length;

  await platform.disturb('POST', 'farePassAllocations', { refuse: true });
  await expect(buy()).rejects.toThrow();
  expect(store.activeFarePassAllocations.size).toBe(0);

  // The answer gets lost, and so does the one to the question what became of it.
  await platform.disturb('POST', 'farePassAllocations', { lose: true });
  await platform.disturb('GET', 'farePassAllocations', { refuse: true }, 1);
  await expect(buy()).rejects.toThrow();
  const result = await buy();
  expect(result).toMatchObject({ success: true, value: { farePass: { id: week.id } } });
  // Three calls of `buy`, yet one more allocation and one charge: the refused try left neither,
  // and the third call took over what the second had bought.
  expect(await listAllocations()).toHaveLength(before + 1);
  expect(await platform.control('GET', 'records/charges')).toHaveLength(1);
  // The purchase put the pass among the active ones, and a time-based pass there bars another.
  expect(store.isFarePassPurchasable(week)).toBe(false);
});

test('after a restart, a pass bought without an answer is found, and one more can be bought', async () => {
  const { buy } = await offer('storedValue');
  // Buys with the answer lost, then puts a store in place that knows nothing of that purchase.
  // Returns the id of the last allocation listed, which is the one just bought.
  const loseAndRestart = async () => {
    await platform.disturb('POST', 'farePassAllocations', { lose: true });
    await platform.disturb('GET', 'farePassAllocations', { refuse: true }, 1);
    await expect(buy()).rejects.toThrow('won’t be charged twice');
    store = new FarePassStoreClass();
    return (await listAllocations()).at(-1)!.id;
  };

  const found = await loseAndRestart();
  // The earlier purchase is found by its pass and its charge, not by the payment method, so a
  // different method must still lead to the same allocation.
  const otherCard = { ...PaymentMethodStore.defaultPaymentMethod!, id: 'another card' };
  expect(await buy(otherCard)).toMatchObject({ value: { id: found } });

  const seen = await loseAndRestart();
  await store.updateActiveFarePassAllocations();
  // The refresh before this has shown the rider the pass, which settles its purchase, so this call
  // buys a new one.
  expect(await buy()).not.toMatchObject({ value: { id: seen } });
  // One charge for `found`, one for `seen` and one for the pass bought after the refresh; taking
  // over `found` with the other card added none.
  expect(await platform.control('GET', 'records/charges')).toHaveLength(3);
});

test.each(['clientHandled', 'serverHandled'] as const)(
  'whoever may have paid for a pass hears so when nothing can be learnt: %s',
  async (flow) => {
    await PaymentMethodStore.fetchPaymentMethods();
    await store.updateFarePasses();
    const [{ id, cost, currency }] = [...store.farePasses.values()] as [FarePass];
    const method = { ...PaymentMethodStore.defaultPaymentMethod!, supportedPaymentFlows: [flow] };
    await platform.disturb('POST', 'farePassAllocations', { lose: true });
    await platform.disturb('GET', 'farePassAllocations', { refuse: true }, 1);
    // The store itself explains an unknown outcome only if the reference carries a payment method
    // id, and leaves a charge taken beforehand to `purchaseOnce`. Both flows must end in the same
    // warning.
    await expect(store.buyFarePass(id, cost, currency, method)).rejects.toThrow(
      'may have been charged',
    );
  },
);

test('a purchase that the platform finishes after it was looked up is not paid for again', async () => {
  const { pass: credit, buy } = await offer('storedValue');
  // A gateway timeout leaves open whether the purchase went through, so the store has to keep it
  // in mind.
  await platform.disturb('POST', 'farePassAllocations', { status: 504 });
  await expect(buy()).rejects.toThrow();

  // An active allocation serves as the pattern for the late one; its id is left out so that the
  // two don't share it.
  const { id: _, ...other } = (await listAllocations()).find(({ status }) => status === 'active')!;
  const late = await platform.control<FarePassAllocation>('POST', 'records/farePassAllocations', {
    ...other,
    farePass: credit,
  });
  expect(await buy()).toMatchObject({ success: true, value: { id: late.id } });
  // From then on, the rider wants another one. An answer without the pass can't show it.
  await platform.disturb('POST', 'farePassAllocations', { body: 'id' });
  const next = await buy();
  expect(next).toMatchObject({ success: true, value: { farePass: { id: credit.id } } });
  // `late` was handed out once and is settled by that, so it mustn't be the answer to a second
  // wish.
  expect(next).not.toMatchObject({ value: { id: late.id } });

  // Whoever closes the sheet while it works, and buys again, buys one pass.
  const before = (await listAllocations()).length;
  // Both calls start before either has an answer, so the second joins the first and gets an equal
  // result.
  const [first, second] = await Promise.all([buy(), buy()]);
  expect(second).toEqual(first);
  expect(await listAllocations()).toHaveLength(before + 1);
});

test('what the rider holds is sorted by its time, with both ends included', async () => {
  await platform.control('PUT', 'clock', { frozen: true });
  const now = 1_900_000_000;
  // The cases below lie on the very second or one beside it, so a running clock could push them to
  // the other side.
  jest.spyOn(Date, 'now').mockReturnValue(now * 1000);
  const all = await listAllocations();
  // Kept as a pattern before the records are deleted, so that the maps hold just the cases made
  // here.
  const { farePass, ...owned } = all.find(({ status }) => status === 'active')!;
  await Promise.all(
    all.map(({ id }) => platform.control('DELETE', `records/farePassAllocations/${id}`)),
  );
  // `begins` starts and `ends` runs out in this very second, and both count as active. `comes` is
  // one second early, and `over` ended one second ago, so it is in neither map.
  const times = {
    open: {},
    begins: { startTs: now, endTs: now + 9 },
    ends: { startTs: now - 9, endTs: now },
    comes: { startTs: now + 1 },
    over: { endTs: now - 1 },
  };
  // `validity` is spread last so that its times replace the nulls, and `notes` carries the name of
  // the case into the result.
  for (const [notes, validity] of Object.entries(times)) {
    await platform.control('POST', 'records/farePassAllocations', {
      ...owned,
      farePass,
      id: undefined,
      startTs: null,
      endTs: null,
      notes,
      ...validity,
    });
  }
  await store.updateActiveFarePassAllocations();
  const notesOf = (allocations: ReadonlyMap<string, FarePassAllocation>) =>
    [...allocations.values()].map(({ notes }) => notes);
  expect(notesOf(store.activeFarePassAllocations)).toEqual(['open', 'begins', 'ends']);
  expect(notesOf(store.upcomingFarePassAllocations)).toEqual(['comes']);
  jest.restoreAllMocks();
});

// Without a list of interfaces a pass is sold everywhere, with an empty one nowhere. A
// calendar-based pass can't be bought even without a list.
test.each<[Partial<FarePass>, boolean]>([
  [{ type: 'storedValue' }, true],
  [{ type: 'storedValue', availableToInterfaces: [] }, false],
  [{ type: 'storedValue', availableToInterfaces: ['riderInterface'] }, true],
  [{ type: 'calendarBased' }, false],
])('whether %j can be bought: %s', (farePass, isPurchasable) => {
  expect(store.isFarePassPurchasable(farePass as FarePass)).toBe(isPurchasable);
});
