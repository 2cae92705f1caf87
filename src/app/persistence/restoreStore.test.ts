import { toJS } from 'mobx';
import { Constants } from '@/app/configuration/Constants';
import { FavoriteStoreClass } from '@/app/favorites/FavoriteLocationStore';
import { HostStoreClass } from '@/app/hosts/HostStore';
import { LocationStoreClass } from '@/app/location/LocationStore';
import { PaymentMethodStoreClass } from '@/app/payments/PaymentMethodStore';
import { ServiceStoreClass } from '@/app/services/ServiceStore';
import { RiderAuthenticatorStoreClass } from '@/app/signin/AuthenticatorHelper';
import { credentialStore } from '@/device/credentialStore';
import { keyValueStore } from '@/device/keyValueStore';
import type { PersistedStore } from './PersistedStore';
import { restoreStore } from './restoreStore';

jest.mock('@/device/credentialStore', () => ({
  credentialStore: { read: jest.fn(), write: jest.fn(async () => {}) },
}));
jest.mock('@/device/keyValueStore', () => ({
  keyValueStore: { read: jest.fn(), write: jest.fn(async () => {}) },
}));

const ring = [
  [1, 2],
  [3, 4],
  [5, 6],
  [1, 2],
];
const zone = { serviceId: 'b', area: { type: 'Polygon', coordinates: [ring] } };
const islands = { area: { type: 'MultiPolygon', coordinates: [[ring], [ring]] } };
const place = { id: 'a', location: { type: 'Point', coordinates: [1, 2] } };
const login = { organizationId: 'a', userOrgToken: 'b' };

type Row = { of: new () => PersistedStore; field: string; stored: unknown; kept: unknown };
test.each<Row>([
  {
    of: ServiceStoreClass,
    field: 'zonesMap',
    stored: {
      a: zone,
      b: { serviceId: 'b' },
      c: { area: { type: 'Polygon' } },
      d: islands,
      e: { area: { coordinates: [ring] } },
    },
    kept: new Map(Object.entries({ a: zone, d: islands })),
  },
  { of: ServiceStoreClass, field: 'zonesMap', stored: 'zones', kept: new Map() },
  {
    of: ServiceStoreClass,
    field: 'stopsInAvailableZones',
    stored: [place, { id: 'b' }, null],
    kept: [place],
  },
  { of: FavoriteStoreClass, field: 'favorites', stored: { data: [place] }, kept: [] },
  { of: FavoriteStoreClass, field: 'favorites', stored: [place, { id: 'b' }], kept: [place] },
  { of: PaymentMethodStoreClass, field: 'paymentMethods', stored: [{}, place], kept: [place] },
  { of: LocationStoreClass, field: 'currentLocation', stored: { coords: {} }, kept: null },
  { of: HostStoreClass, field: 'host', stored: 'nonsense', kept: Constants.API_HOST },
  { of: HostStoreClass, field: 'host', stored: 'https://a.example', kept: 'https://a.example' },
  { of: RiderAuthenticatorStoreClass, field: 'organization', stored: { id: 'a' }, kept: null },
  {
    of: RiderAuthenticatorStoreClass,
    field: 'orgLoginDataList',
    stored: [login, {}],
    kept: [login],
  },
])('of the $field $stored comes back $kept', async ({ of: Store, field, stored, kept }) => {
  const document = JSON.stringify({ [field]: stored, unknown: 1 });
  jest.mocked(keyValueStore).read.mockResolvedValue(document);
  jest.mocked(credentialStore).read.mockResolvedValue(document);
  const store = new Store();
  await restoreStore(store);
  expect(toJS(Reflect.get(store, field))).toEqual(kept);
  expect(store).not.toHaveProperty('unknown');
});
