import { handleError } from '@/app/errors/handleError';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { listStops, reverseGeocode, searchPlaces } from '@/app/requests/places';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import type { Stop } from '@/domain/records/Stop';
import { AutoSuggestHelper } from './AutoSuggestHelper';

jest.mock('@/app/requests/places');
jest.mock('@/app/errors/handleError');

const stop = (id: string, longitude: number, fields: Partial<Stop> = {}): Stop => ({
  id,
  zoneId: 'known',
  code: `code ${id}`,
  name: `stop ${id}`,
  description: null,
  location: { type: 'Point', coordinates: [longitude, 49] },
  ...fields,
});
const favorite = (id: string, fields: object) =>
  ({ id, type: 'other', location: stop(id, 1).location, ...fields }) as FavoriteLocation;

test('twenty stops at most, one for a place, and none in a zone that is closed to the rider', async () => {
  const stops = [stop('a', 1), stop('b', 1.000001), stop('c', 2, { name: null })];
  const many = Array.from({ length: 30 }, (_, at) => stop(String(at), 10 + at));
  const suggestions = AutoSuggestHelper.mapStopsToAutoSuggestion([...stops, ...many]);
  expect(suggestions.slice(0, 3).map(({ name }) => name)).toEqual(['stop a', 'code c', 'stop 0']);
  expect(suggestions).toHaveLength(19);

  const answer = { body: { data: [stop('a', 1, { zoneId: 'closed' }), stop('b', 2)] } };
  jest.mocked(listStops).mockResolvedValue(answer as never);
  ServiceStore.zonesMap = new Map([['known', {} as never]]);
  expect(await AutoSuggestHelper.getStopSuggestion('')).toEqual([]);
  expect(listStops).not.toHaveBeenCalled();
  AuthenticatorHelper.setUserOrgToken('token');
  expect((await AutoSuggestHelper.getStopSuggestion('')).map(({ key }) => key)).toEqual(['b']);
});

test('favourites: home and work first; a typed text finds them despite a slip', () => {
  FavoriteLocationStore.favorites = [
    favorite('gym', { name: 'Gym', address: 'Bay Street 1' }),
    favorite('nameless', { address: 'Granville Street 7' }),
    favorite('work', { type: 'work', name: 'Office', address: 'Main Street 2' }),
  ];
  const all = AutoSuggestHelper.getFavoriteSuggestions('', null);
  expect(all.map(({ key }) => key)).toEqual(['work', 'gym', 'nameless']);
  expect(all[2]).toMatchObject({ name: 'Granville Street 7', address: null });

  const index = AutoSuggestHelper.createSearchIndex(all);
  const found = AutoSuggestHelper.getFavoriteSuggestions('granvile', index);
  expect(found.map(({ key }) => key)).toEqual(['nameless']);
});

test('place search: the first text is asked for at once, those typed quickly after it as one', async () => {
  jest.useFakeTimers();
  jest
    .mocked(searchPlaces)
    .mockImplementation(async (label) => [{ placeId: label, label, subLabel: '' }]);
  const answers = ['m', 'ma', 'main'].map((text) =>
    AutoSuggestHelper.getPlacesSuggestions(text, null),
  );
  expect(searchPlaces).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(200);

  const names = (await Promise.all(answers)).map((places) => places?.[0]?.name);
  expect(names).toEqual(['m', 'main', 'main']);
  expect(searchPlaces).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a place without an address goes by its coordinates, a map not yet placed by nothing', async () => {
  jest.mocked(reverseGeocode).mockResolvedValue({ address: '' });
  const name = async (latitude: number, longitude: number) =>
    (await AutoSuggestHelper.mapRegionToAutoSuggestion({ latitude, longitude }))?.name;
  expect(await name(49.2846, -123.1207)).toBe('49.28°, -123.12°');
  expect(await name(0, 0)).toBeUndefined();
});

test('the current position can be chosen even when its address can’t be found', async () => {
  jest.mocked(reverseGeocode).mockRejectedValue(new Error('no answer'));
  const position = { coords: { latitude: 49, longitude: -123 } };
  const suggestion = await AutoSuggestHelper.mapPositionToAutoSuggestion(position, {
    silent: true,
  });
  expect(suggestion).toMatchObject({ address: null, location: { coordinates: [-123, 49] } });
  expect(handleError).toHaveBeenCalledWith(expect.objectContaining({ silent: true }));
});
