import { autorun, toJS } from 'mobx';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Service } from '@/domain/records/Service';
import { shareStandIn } from '../../../test/standIn';
import { ServiceStoreClass } from './ServiceStore';

const platform = shareStandIn();
let store: ServiceStoreClass;
let serviceIds: string[];

beforeEach(async () => {
  await platform.control('POST', 'reset');
  await platform.signIn();
  PaymentMethodTypeStore.clear();
  store = new ServiceStoreClass();
  await store.update();
  serviceIds = [...store.servicesMap.keys()];
});

const changeService = (id = '', changes: Partial<Service> = {}) =>
  platform.control('PATCH', `records/services/${id}`, changes);
const refuse = (path: string) =>
  platform.control('POST', 'faults', { path, effect: { status: 400 }, times: 1 });
const dayFromNow = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

test('knows the services, zones and stops that the rider may use', () => {
  expect(store.areMultipleActiveServices()).toBe(true);
  const [entry] = store.servicesMap.values();
  expect(entry).toMatchObject({ timezone: 'America/Vancouver', enableTipping: true });
  expect(entry).not.toHaveProperty('name');

  const [stop] = store.stopsInAvailableZones;
  expect(store.zonesMap.has(stop?.zoneId ?? '')).toBe(true);
  expect(store.getStopById(stop?.id ?? '')).toBe(stop);
  expect(store).toMatchObject({ isLeaveNowAllowed: true, isArriveByAllowed: true });
});

test('a refresh disturbs those who read the store only by what changed', async () => {
  let drawings = 0;
  const stop = autorun(() => {
    toJS(store);
    drawings += 1;
  });
  await store.update();
  expect(drawings).toBe(1);

  const [kept] = store.servicesMap.values();
  await changeService(serviceIds[1], { maxRiders: 1 });
  await store.update();
  expect(drawings).toBe(2);
  expect(store.servicesMap.values().next().value).toBe(kept);
  stop();
});

test('leaves out zones and stops that no map can draw', async () => {
  const [broken = '', ...otherZones] = store.zonesMap.keys();
  const { coordinates } = store.zonesMap.get(broken)!.area;
  const [lost, ...otherStops] = store.stopsInAvailableZones.filter(
    ({ zoneId }) => zoneId !== broken,
  );
  await platform.control('PATCH', `records/zones/${broken}`, { area: { coordinates } });
  await platform.control('PATCH', `records/stops/${lost!.id}`, { location: null });
  await store.update();
  expect([...store.zonesMap.keys()]).toEqual(otherZones);
  expect(store.stopsInAvailableZones).toEqual(otherStops);
});

test.each([
  { endDate: dayFromNow(0), remains: true },
  { endDate: dayFromNow(-1), remains: false },
  { endDate: 'some day', remains: false },
])('a service that ends on $endDate remains: $remains', async ({ endDate, remains }) => {
  await changeService(serviceIds[0], { endDate });
  await store.update();
  expect(store.servicesMap.has(serviceIds[0] ?? '')).toBe(remains);
});

test('a service that riders can’t book by themselves opens no way to book', async () => {
  for (const id of serviceIds) await changeService(id, { isAvailableToRiderInterface: false });
  await store.update();
  expect(store).toMatchObject({
    isSchedulingAllowed: true,
    isLeaveNowAllowed: false,
    isLeaveAtAllowed: false,
    isArriveByAllowed: false,
  });
});

test('cash counts as soon as the ways to pay are known', async () => {
  expect(store.isRiderPaymentMethodRequired).toBe(true);
  await PaymentMethodTypeStore.fetchPaymentMethodTypes();
  store.judgePaymentMethods();
  expect(store.isRiderPaymentMethodRequired).toBe(false);
});

test('a failure keeps what it would have replaced', async () => {
  const { zonesMap, stopsInAvailableZones } = store;
  await changeService(serviceIds[0], { maxRiders: 1 });
  await refuse('zones');
  await store.update();
  expect(store.servicesMap.get(serviceIds[0] ?? '')?.maxRiders).toBe(1);
  expect(store.zonesMap).toBe(zonesMap);
  expect(store.stopsInAvailableZones).toBe(stopsInAvailableZones);
});

test('what arrives after the sign-out stays out', async () => {
  const update = store.update();
  AuthenticatorHelper.clear();
  store.clear();
  await update;
  expect(store.servicesMap.size).toBe(0);
  expect(store.isRiderPaymentMethodRequired).toBe(false);
});
