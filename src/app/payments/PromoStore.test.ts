import { runInAction } from 'mobx';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';
import type { Rider } from '@/domain/records/Rider';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { shareStandIn } from '../../../test/standIn';
import { PromoStoreClass } from './PromoStore';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

const platform = shareStandIn();
let store: PromoStoreClass;

beforeEach(async () => {
  await platform.control('POST', 'reset');
  await platform.signIn();
  runInAction(() => {
    AuthenticatorHelper.user = { id: AuthenticatorHelper.userId } as Rider;
  });
  store = new PromoStoreClass();
});

const disturb = (method: string, effect: object, skip = 0) =>
  platform.disturb(method, 'promoAllocations', effect, skip);
const getNames = () => store.promotions.map(({ promoDescription }) => promoDescription);

test('unused promotions are kept, from every page, and a failed refresh keeps them', async () => {
  const [seeded] = await platform.control<PromoAllocation[]>('GET', 'records/promoAllocations');
  const { id, ...copy } = seeded!;
  for (let at = 0; at < 60; at += 1)
    await platform.control('POST', 'records/promoAllocations', copy);

  expect(await store.getPromos()).toBe(true);
  const { promotions } = store;
  expect(promotions.length).toBeGreaterThan(60);
  expect(new Set(promotions.map(({ status }) => status))).toEqual(new Set(['unused']));

  await disturb('GET', { refuse: true });
  expect(await store.getPromos()).toBe(false);
  expect(store.promotions).toBe(promotions);
  expect(store.loading).toBe(false);
});

test('a redeemed code takes its place by date; one that was refused changes nothing', async () => {
  await store.getPromos();
  await expect(store.redeemPromo('NOSUCH')).rejects.toMatchObject({ response: { status: 404 } });
  await store.redeemPromo('WELCOME');
  expect(getNames()).toContain('Welcome on board');
  const dates = store.promotions.map(({ expiryTs }) => expiryTs);
  expect(dates).toEqual([...dates].sort((one, other) => one - other));
});

test('a code that went through without an answer is found, at the next try at the latest', async () => {
  await disturb('POST', { body: 'id' });
  await store.redeemPromo('WELCOME');
  expect(getNames()).toEqual(['Welcome on board']);

  await disturb('POST', { lose: true });
  await disturb('GET', { refuse: true }, 1);
  await expect(store.redeemPromo('SNOWDAY')).rejects.toThrow();
  expect(getNames()).toEqual(['Welcome on board']);
  await store.redeemPromo('SNOWDAY');
  expect(getNames()).toContain('Leave the car at home');
});
