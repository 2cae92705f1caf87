import { readdirSync } from 'node:fs';
import path from 'node:path';
import { autorun, isObservableProp, toJS } from 'mobx';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { HostStore } from '@/app/hosts/HostStore';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { keyValueStore } from '@/device/keyValueStore';
import { shareStandIn } from '../../test/standIn';
import { setStoreLists } from './storeLists';

jest.mock('@/device/credentialStore', () => ({
  credentialStore: { read: async () => null, write: async () => {} },
}));
jest.mock('@/device/keyValueStore', () => ({
  keyValueStore: { read: jest.fn(async () => null), write: jest.fn(async () => {}) },
}));
const phone = jest.mocked(keyValueStore);

const platform = shareStandIn();
beforeAll(async () => {
  setStoreLists();
});

const stores = [
  AuthenticatorHelper,
  ServiceStore,
  RequestStore,
  AnnouncementStore,
  FavoriteLocationStore,
  PaymentMethodStore,
  PaymentMethodTypeStore,
];
const lastDocument = (name: string) =>
  phone.write.mock.calls.filter(([key]) => key === name).at(-1)?.[1] ?? '';

test('the minute’s refresh fills the stores, and one that finds the same disturbs nobody', async () => {
  HostStore.setHost(platform.global);
  await PersistentStoreManager.hydrateStores();
  // A ride that drives would change between the two refreshes.
  await platform.control('PUT', 'clock', { frozen: true });
  const token = await platform.signIn();
  const { organizationId } = AuthenticatorHelper.parseJwt(token);
  await AuthenticatorHelper.fetchOrganizationData(String(organizationId));
  await AuthenticatorHelper.refreshStoreData();
  // With the first refresh the active ride becomes known, and comes first from then on.
  await AuthenticatorHelper.refreshStoreData();

  expect(AnnouncementStore.announcements.length).toBeGreaterThan(0);
  expect(FavoriteLocationStore.hasHomeSet).toBeDefined();
  expect(ServiceStore.isRiderPaymentMethodRequired).toBe(false);

  const changed: string[] = [];
  const watches = stores.map((store) =>
    autorun(() => {
      // A busy flag blinks. Nothing on the home screen shows it.
      Object.keys(store)
        .filter((key) => key !== 'isLoading' && isObservableProp(store, key))
        .forEach((key) => toJS(Reflect.get(store, key)));
      changed.push(store.constructor.name);
    }),
  );
  changed.length = 0;
  const written = phone.write.mock.calls.length;
  await AuthenticatorHelper.refreshStoreData();
  expect(phone.write).toHaveBeenCalledTimes(written);
  expect(changed).toEqual([]);
  watches.forEach((stop) => stop());
});

test('a restart brings back what the stores held', async () => {
  const zones = Object.fromEntries(ServiceStore.zonesMap);
  const document = lastDocument('ServiceStore');
  phone.read.mockImplementation(async (name) => (name === 'ServiceStore' ? document : null));
  PersistentStoreManager.clearStores();
  expect(ServiceStore.zonesMap.size).toBe(0);
  await PersistentStoreManager.hydrateStores();
  expect(Object.fromEntries(ServiceStore.zonesMap)).toEqual(zones);
});

test('no store keeps for the next rider what it holds of this one', () => {
  const setStores = jest.spyOn(PersistentStoreManager, 'setStores');
  setStoreLists();
  const endings: unknown[] = setStores.mock.lastCall![0].cleared.map(({ clear }) => clear);
  const src = path.join(__dirname, '..');
  const kept = readdirSync(src, { recursive: true, encoding: 'utf8' })
    .filter((file) => /^(app|screens)\W.*Store\.ts$/.test(file))
    .flatMap((file) => Object.entries<Store>(jest.requireActual(path.join(src, file))))
    .filter(([, { clear, endSession = clear }]) => clear && !endings.includes(endSession));
  // Its screen empties it.
  expect(kept.map(([name]) => name)).toEqual(['ReviewStore']);
});
type Store = { clear?: () => void; endSession?: () => void };
