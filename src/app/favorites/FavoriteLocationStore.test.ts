import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { shareStandIn } from '../../../test/standIn';
import { FavoriteStoreClass } from './FavoriteLocationStore';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

const platform = shareStandIn();

test('lists the rider’s places, keeps them through a failure and drops late answers', async () => {
  await platform.signIn();
  const store = new FavoriteStoreClass();
  await store.fetchFavoriteLocations();
  const known = store.favorites;
  expect(store.hasHomeSet?.type).toBe('home');
  expect(store.hasWorkSet?.type).toBe('work');
  expect(store.otherFavorites).toHaveLength(known.length - 2);

  await store.fetchFavoriteLocations();
  expect(store.favorites).toBe(known);
  const path = 'favoriteLocations';
  await platform.control('POST', 'faults', { path, effect: { status: 503 }, times: 1 });
  await store.fetchFavoriteLocations();
  expect(store.favorites).toBe(known);

  const older = store.fetchFavoriteLocations();
  store.remove(known[0]?.id ?? '');
  await older;
  expect(store.favorites).toHaveLength(known.length - 1);

  const fetched = store.fetchFavoriteLocations();
  AuthenticatorHelper.clear();
  store.clear();
  await fetched;
  await store.fetchFavoriteLocations();
  expect(store.favorites).toHaveLength(0);
});

test('a saved place stands last, in its place only once', () => {
  const store = new FavoriteStoreClass();
  const place = (id: string, name: string) => ({ id, name, type: 'gym' }) as FavoriteLocation;
  store.updateWithNewFavorite(place('a', 'Pool'));
  store.updateWithNewFavorite(place('b', 'Hall'));
  store.updateWithNewFavorite(place('a', 'New pool'));
  expect(store.favorites.map(({ name }) => name)).toEqual(['Hall', 'New pool']);
  store.remove('b');
  expect(store.findById('b')).toBeUndefined();
});
