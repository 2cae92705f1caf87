import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { shareStandIn } from '../../../test/standIn';
import { PaymentMethodStoreClass } from './PaymentMethodStore';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

const platform = shareStandIn();
let store: PaymentMethodStoreClass;

beforeEach(async () => {
  await platform.control('POST', 'reset');
  await platform.signIn();
  store = new PaymentMethodStoreClass();
  await store.fetchPaymentMethods();
});

const getOther = () => store.paymentMethods.find((method) => !method.default) as PaymentMethod;

test('the rider chooses the default, or none', async () => {
  const before = store.defaultPaymentMethod;
  const { id } = getOther();
  expect(await store.setDefault(id)).toBe(true);
  expect(store.defaultPaymentMethod?.id).toBe(id);
  expect(store.getPaymentMethodById(before?.id)?.default).toBe(false);
  expect(AuthenticatorHelper.rider?.defaultPaymentMethodId).toBe(id);

  expect(await store.setDefault(null)).toBe(true);
  expect(store.defaultPaymentMethod).toBeNull();
});

test.each([{ effect: { status: 400 } }, { effect: { status: 503 } }, { effect: { refuse: true } }])(
  '$effect leaves the default and the methods as they are',
  async ({ effect }) => {
    const before = store.paymentMethods;
    await platform.disturb('PATCH', 'users/me/rider', effect);
    expect(await store.setDefault(getOther().id)).toBe(false);
    await platform.disturb('DELETE', 'paymentMethods/*', effect);
    expect(await store.deletePaymentMethod(getOther().id)).toBe(false);
    expect(store.paymentMethods).toBe(before);
    expect(store.isLoading).toBe(false);
  },
);

test('the default is what the platform holds when the answer was lost', async () => {
  const { id } = getOther();
  for (const wanted of [id, null]) {
    await platform.disturb('PATCH', 'users/me/rider', { lose: true });
    expect(await store.setDefault(wanted)).toBe(true);
    expect(store.defaultPaymentMethod?.id ?? null).toBe(wanted);
  }
});

test.each([{ effect: null }, { effect: { lose: true } }])(
  'a removed method is gone, also when the answer was lost: $effect',
  async ({ effect }) => {
    const { id } = getOther();
    if (effect) await platform.disturb('DELETE', 'paymentMethods/*', effect);
    expect(await store.deletePaymentMethod(id)).toBe(true);
    expect(store.getPaymentMethodById(id)).toBeUndefined();
  },
);

test('an older list doesn’t bring a removed method back', async () => {
  const { id } = getOther();
  await platform.disturb('GET', 'paymentMethods', { delay: 300 });
  const fetched = store.fetchPaymentMethods();
  // The slow call has to have reached the platform before the method goes.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await store.deletePaymentMethod(id);
  await fetched;
  expect(store.getPaymentMethodById(id)).toBeUndefined();
});

test('more methods than a page holds are all there', async () => {
  for (let at = 0; at < 12; at += 1) {
    const { id, ...copy } = getOther();
    await platform.control('POST', 'records/paymentMethods', copy);
  }
  await store.fetchPaymentMethods();
  expect(store.paymentMethods.length).toBeGreaterThan(12);
});

test('the wallet’s movements outlive the session, and show for their own wallet alone', async () => {
  const wallet = store.getWallet()!;
  await store.getWalletTransactions();
  const transactions = store.walletTransactions;
  expect(transactions.length).toBeGreaterThan(0);
  store.clear();
  expect(store.walletTransactions).toBe(transactions);
  expect(store.getTransactionsOfWallet()).toEqual([]);

  store.create({ ...wallet, id: 'of the next rider' });
  expect(store.getTransactionsOfWallet()).toBeNull();
  store.delete('of the next rider');
  store.create(wallet);
  expect(store.getTransactionsOfWallet()).toBe(transactions);
});

test('the wallet is topped up from a card, also when the answer was lost', async () => {
  const before = store.getWallet()?.balance ?? 0;
  const { userId } = AuthenticatorHelper;
  const card = store.paymentMethods.find(({ last4Digits }) => last4Digits === '4242');
  const onMadeEarlier = jest.fn();
  const topUp = () => store.addWalletBalance(userId ?? '', 1000, card?.id ?? '', onMadeEarlier);

  await platform.disturb('POST', 'paymentMethods/wallet/addBalance', { refuse: true });
  await expect(topUp()).rejects.toThrow();
  await platform.disturb('POST', 'paymentMethods/wallet/addBalance', { lose: true });
  expect(await topUp()).toBe(before + 1000);
  expect(await topUp()).toBe(before + 2000);
  expect(onMadeEarlier).not.toHaveBeenCalled();
  expect(store.getWallet()?.balance).toBe(before + 2000);
});

test.each([
  { seen: false, charges: 1 },
  { seen: true, charges: 2 },
])('a top-up of which nothing could be learnt, then seen $seen: $charges charges', async (row) => {
  const before = store.getWallet()?.balance ?? 0;
  const card = store.paymentMethods.find(({ last4Digits }) => last4Digits === '4242');
  const onMadeEarlier = jest.fn();
  const topUp = () =>
    store.addWalletBalance(AuthenticatorHelper.userId!, 1000, card!.id, onMadeEarlier);

  await platform.disturb('POST', 'paymentMethods/wallet/addBalance', { lose: true });
  await platform.disturb('GET', 'paymentMethods/*/walletTransactions', { refuse: true }, 1);
  await expect(topUp()).rejects.toThrow(UncertainOutcomeError);
  await store.getWalletTransactions();
  if (row.seen) store.noteTopUpsShown();
  const balance = before + row.charges * 1000;
  expect(await topUp()).toBe(balance);
  expect(onMadeEarlier.mock.calls).toEqual(row.seen ? [] : [[balance]]);
});

test.each([{ effect: null }, { effect: { lose: true } }])(
  'a transit card is linked, also when the answer was lost: $effect',
  async ({ effect }) => {
    const kaveloId = 'NR123456789012345';
    if (effect) await platform.disturb('POST', 'connectedAccounts/kavelo', effect);
    const id = await store.createKavelo(kaveloId);
    expect(store.getPaymentMethodById(id)?.externalId).toBe(kaveloId);
  },
);
