import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { shareStandIn } from '../../../../test/standIn';
import { FavoriteLocationEditStore } from './FavoriteLocationEditStore';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

const platform = shareStandIn();
beforeAll(async () => {
  await platform.signIn();
});
beforeEach(() => FavoriteLocationStore.fetchFavoriteLocations());

const disturb = (method: string, effect: object) =>
  platform.disturb(method, 'favoriteLocations*', effect);
const edit = (favorite?: Partial<FavoriteLocation>) => {
  const store = new FavoriteLocationEditStore();
  store.init(favorite);
  return store;
};

test('a new place is saved once, though its answer is lost', async () => {
  const count = FavoriteLocationStore.favorites.length;
  const store = edit({ name: 'Pool', location: { type: 'Point', coordinates: [-123.1, 49.2] } });
  await disturb('POST', { lose: true });
  await store.save();
  expect(FavoriteLocationStore.favorites).toHaveLength(count + 1);
  expect(FavoriteLocationStore.favorites.at(-1)).toMatchObject({ name: 'Pool', type: 'other' });
});

test('a new place that was saved in a tunnel is not saved twice, whatever it is called by then', async () => {
  const count = FavoriteLocationStore.favorites.length;
  const place: Partial<FavoriteLocation> = {
    address: '1 Pool Road',
    location: { type: 'Point', coordinates: [-123.1, 49.2] },
  };
  const store = edit(place);
  await disturb('POST', { lose: true });
  await disturb('GET', { refuse: true });
  await expect(store.save()).rejects.toBeDefined();

  store.set({ name: 'Swimming' });
  await disturb('PATCH', { refuse: true });
  await expect(store.save()).rejects.toBeDefined();
  await store.save();
  await FavoriteLocationStore.fetchFavoriteLocations();
  expect(FavoriteLocationStore.favorites).toHaveLength(count + 1);
  expect(FavoriteLocationStore.favorites.at(-1)).toMatchObject({ name: 'Swimming' });
});

test('a place that was saved in a tunnel stays as it is when another one at its address follows', async () => {
  const count = FavoriteLocationStore.favorites.length;
  const place: Partial<FavoriteLocation> = {
    address: '2 Pool Road',
    location: { type: 'Point', coordinates: [-123.1, 49.2] },
  };
  await disturb('POST', { lose: true });
  await disturb('GET', { refuse: true });
  await expect(edit({ ...place, name: 'Grandma' }).save()).rejects.toBeDefined();
  await FavoriteLocationStore.fetchFavoriteLocations();

  await edit({ ...place, name: 'Dentist' }).save();
  await FavoriteLocationStore.fetchFavoriteLocations();
  const names = FavoriteLocationStore.favorites.slice(count).map(({ name }) => name);
  expect(names).toEqual(['Grandma', 'Dentist']);
});

test('a change keeps what the app doesn’t know, and a refused one changes nothing', async () => {
  const known = FavoriteLocationStore.favorites[0]!;
  const store = edit(known);
  store.set({ name: 'Cabin' });
  await disturb('PATCH', { status: 400 });
  await expect(store.save()).rejects.toBeDefined();
  expect(FavoriteLocationStore.favorites[0]).toBe(known);
  expect(store).toMatchObject({ isSaving: false, data: { name: 'Cabin' } });

  await store.save();
  expect(FavoriteLocationStore.favorites.at(-1)).toMatchObject({ id: known.id, name: 'Cabin' });
  const calls = await platform.control<{ method: string; body: object }[]>('GET', 'calls');
  const sent = calls.findLast(({ method }) => method === 'PATCH');
  expect(sent?.body).toEqual({ ...known, name: 'Cabin' });
});

test('a place is gone only once the platform has removed it', async () => {
  const { id } = FavoriteLocationStore.favorites[0]!;
  const store = edit(FavoriteLocationStore.findById(id));
  await disturb('DELETE', { refuse: true });
  await expect(store.delete()).rejects.toBeDefined();
  expect(FavoriteLocationStore.findById(id)).toBeDefined();

  await disturb('DELETE', { lose: true });
  await store.delete();
  expect(FavoriteLocationStore.findById(id)).toBeUndefined();
});
