import { runInAction } from 'mobx';
import { handleActionError } from '@/app/errors/handleActionError';
import {
  fetchPlaceDetails,
  getAddressSuggestions,
  listStops,
  reverseGeocode,
  searchPlaces,
} from '@/app/requests/places';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { locationService } from '@/device/locationService';
import { buildPoint } from '@/domain/geography/buildPoint';
import { delay } from '@/domain/time/delay';
import { MapStore } from '@/map/MapStore';
import { SearchScreenStore } from './SearchScreenStore';
import { TripSearch } from './TripSearch';
import { isPointValidationActive } from './usePointValidation';

jest.mock('@/app/requests/places');
jest.mock('@/app/errors/handleActionError');
jest.mock('@/device/locationService');
jest.mock('./usePointValidation');
jest.useFakeTimers();

const confirmPickup = jest.fn();
const moveMapTo = jest.fn();
let search: TripSearch;
let close: () => void;

const place = (name: string, longitude: number | null, fields: Partial<AutoSuggestion> = {}) =>
  ({
    type: 'recent',
    key: name,
    name,
    searchKey: name,
    location: longitude === null ? null : buildPoint(longitude, 0.5),
    ...fields,
  }) satisfies AutoSuggestion;
/** Two services side by side: one up to longitude 1, the other from there to 2. */
const zone = (serviceId: string, west: number) => ({
  serviceId,
  direction: 'any' as const,
  area: {
    type: 'Polygon' as const,
    coordinates: [
      [
        [west, 0],
        [west + 1, 0],
        [west + 1, 1],
        [west, 1],
        [west, 0],
      ] as [number, number][],
    ],
  },
});
const settle = () => jest.advanceTimersByTimeAsync(1000);
const open = async (state: Parameters<TripSearch['open']>[0] = {}, isReturning = false) => {
  close = search.open(state, isReturning);
  await settle();
};
const fields = () => [
  SearchScreenStore.getSearchTerm('origin'),
  SearchScreenStore.getSearchTerm('destination'),
  SearchScreenStore.currentSearchFieldType,
];

beforeEach(() => {
  jest.mocked(isPointValidationActive).mockReturnValue(true);
  jest.mocked(getAddressSuggestions).mockResolvedValue({ data: [] });
  jest.mocked(listStops).mockResolvedValue(undefined);
  jest.mocked(reverseGeocode).mockResolvedValue({ address: '1 Bay Street, Vancouver' });
  jest
    .mocked(searchPlaces)
    .mockImplementation(async (label) => [{ placeId: label, label, subLabel: '' }]);
  jest.mocked(locationService.isSwitchedOn).mockResolvedValue(true);
  jest
    .mocked(locationService.getPermission)
    .mockResolvedValue({ granted: true, canAskAgain: false });
  jest.mocked(locationService.getPosition).mockRejectedValue(new Error('no position'));
  runInAction(() => {
    ServiceStore.zonesMap = new Map([
      ['a', zone('one', 0)],
      ['b', zone('two', 1)],
    ]);
  });
  SearchScreenStore.endSession();
  search = new TripSearch({ confirmPickup, moveMapTo });
});
afterEach(() => {
  close();
  jest.resetAllMocks();
});

const near = place('Near', 0.2);
const alsoNear = place('Also near', 0.8);
const far = place('Far', 1.5);
const outside = place('Outside', 5);

test.each([
  ['nothing', {}, 'origin', null],
  ['a pickup', { originSuggestion: near }, 'destination', null],
  [
    'a pickup outside all zones',
    { originSuggestion: outside },
    'origin',
    /^Pickup isn't in service/,
  ],
  [
    'two ends without one service',
    { originSuggestion: near, destinationSuggestion: far },
    'destination',
    /^Dropoff isn't available from/,
  ],
  [
    'the same, and the end that the rider tapped',
    { originSuggestion: near, destinationSuggestion: far, initialFocus: 'origin' as const },
    'origin',
    /^Pickup isn't available to/,
  ],
] as const)('opened with %s, the search goes on where it must', async (_, state, field, error) => {
  await open(state);
  expect(SearchScreenStore.currentSearchFieldType).toBe(field);
  if (error) expect(search.error?.[field]).toMatch(error);
  else expect(search.error?.[field] ?? null).toBeNull();
});

test.each([
  ['leads on once both ends are good', near, alsoNear, 'Also near', 'destination', 1],
  ['asks for the pickup that is missing', null, near, 'Near', 'origin', 0],
  ['stays at a place that the pickup’s service does not reach', near, far, 'Far', 'destination', 0],
])('a choice %s', async (_, originSuggestion, choice, text, field, count) => {
  await open({ originSuggestion, initialFocus: 'destination' });
  await search.handlePressSearchResult(choice);
  expect(fields()).toEqual([originSuggestion?.name ?? '', text, field]);
  expect(confirmPickup).toHaveBeenCalledTimes(count);
});

test('whoever comes back finds the places that led on; a new search begins anew', async () => {
  const state = { originSuggestion: far };
  await open(state);
  await search.handlePressSearchResult(near, 'origin');
  await search.handlePressSearchResult(alsoNear, 'destination');
  close();
  await open(state, true);
  expect(fields()).toEqual(['Near', 'Also near', 'destination']);
  close();
  await open(state);
  expect(fields()).toEqual(['Far', '', 'destination']);
});

test('a list for an older text never shows under a newer one', async () => {
  let answerOld = () => {};
  jest.mocked(searchPlaces).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerOld = () => resolve([{ placeId: 'old', label: 'old', subLabel: '' }]);
      }),
  );
  const names = () => search.list.suggestions.map(({ name }) => name);
  await open({ originSuggestion: near });
  search.handleChangeText('old');
  expect(names()).toEqual([]);
  await settle();
  search.handleChangeText('new');
  await settle();
  expect(names()).toContain('new');
  answerOld();
  await settle();
  expect(names()).toContain('new');
  expect(search.list.isSearching).toBe(false);
});

test('on a slow network, a rider who types on isn’t kept waiting by what they typed before', async () => {
  await open({ originSuggestion: near });
  jest.mocked(searchPlaces).mockImplementation(async (label) => {
    await delay(3000);
    return [{ placeId: label, label, subLabel: '' }];
  });
  for (const text of ['c', 'ce', 'cen', 'cent']) {
    search.handleChangeText(text);
    await jest.advanceTimersByTimeAsync(400);
  }
  await jest.advanceTimersByTimeAsync(4000);
  expect(search.list.suggestions.map(({ name }) => name)).toContain('cent');
  expect(jest.mocked(searchPlaces).mock.calls.map(([text]) => text)).toEqual(['c', 'cent']);
});

test('an answer that got lost doesn’t keep the rider waiting who types on', async () => {
  await open({ originSuggestion: near });
  jest.mocked(getAddressSuggestions).mockImplementationOnce(async () => {
    await delay(15_000);
    throw new Error('no answer');
  });
  for (const text of ['ce', 'cent']) {
    search.handleChangeText(text);
    await settle();
  }
  await jest.advanceTimersByTimeAsync(2000);
  expect(search.list.suggestions.map(({ name }) => name)).toContain('cent');
  await jest.advanceTimersByTimeAsync(15_000);
});

const prediction = () => place('Station', null, { type: 'placesPrediction', placeId: 'x' });
const details = {
  placeId: 'x',
  name: 'Station',
  address: '',
  location: [0.5, 0.3] as [number, number],
};

test('a place whose details fail to come is not taken, and its field says so', async () => {
  await open({ originSuggestion: near });
  search.handleChangeText('sta');
  jest.mocked(fetchPlaceDetails).mockRejectedValueOnce(new Error('500'));
  await search.handlePressSearchResult(prediction());
  expect(fields()).toEqual(['Near', 'sta', 'destination']);
  expect(search.error?.destination).toMatch(/unexpected error/);

  jest.mocked(fetchPlaceDetails).mockResolvedValueOnce(details);
  await search.handlePressSearchResult(prediction());
  expect(confirmPickup).toHaveBeenCalledWith(
    expect.objectContaining({ requestedDropoffLocation: buildPoint(0.3, 0.5) }),
  );
});

test.each([
  ['types on', () => search.handleChangeText('other')],
  ['leaves', () => close()],
  ['chooses another place', () => void search.handlePressSearchResult(outside)],
])('a place still on its way is dropped when the rider %s', async (_, act) => {
  await open({ originSuggestion: near });
  let answer = () => {};
  jest
    .mocked(fetchPlaceDetails)
    .mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(details))));
  void search.handlePressSearchResult(prediction());
  await settle();
  act();
  answer();
  await settle();
  expect(confirmPickup).not.toHaveBeenCalled();
  expect(SearchScreenStore.getSearchTerm('destination')).not.toBe('Station');
});

test.each([
  ['types', () => search.handleChangeText('al')],
  ['chooses a place', () => undefined],
])('a start still on its way stays when the rider %s at the other end', async (_, act) => {
  await open();
  let answer = () => {};
  jest
    .mocked(fetchPlaceDetails)
    .mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(details))))
    .mockResolvedValueOnce(details);
  void search.handlePressSearchResult(prediction());
  await settle();
  search.handleOnFocus('destination');
  act();
  await search.handlePressSearchResult(alsoNear);
  answer();
  await settle();
  expect(fields()).toEqual(['Station', 'Also near', 'destination']);
  expect(confirmPickup).toHaveBeenCalledTimes(1);
});

test('a place still on its way changes its end with the other one', async () => {
  await open({ originSuggestion: near });
  jest.mocked(fetchPlaceDetails).mockReturnValueOnce(new Promise(() => {}));
  void search.handlePressSearchResult(prediction());
  await settle();
  search.handleSwap(false);
  expect(fields()).toEqual(['Station', 'Near', 'origin']);
});

test('a start whose details cannot be had is told at the start, not at each destination', async () => {
  await open();
  jest
    .mocked(fetchPlaceDetails)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockRejectedValueOnce(new Error('404'));
  void search.handlePressSearchResult(prediction());
  await settle();
  search.handleOnFocus('destination');
  await search.handlePressSearchResult(near);
  expect(search.error?.origin).toMatch(/unexpected error/);
});

test.each([
  ['pressed', null, () => place('Current Location', null, { type: 'currentLocation' })],
  [
    'stood there before the destination was chosen',
    place('Current Location', null, { type: 'currentLocation' }),
    () => near,
  ],
])(
  'a position that the phone cannot find is told where it %s',
  async (_, originSuggestion, choose) => {
    await open({ originSuggestion });
    void search.handlePressSearchResult(choose());
    await jest.advanceTimersByTimeAsync(3000);
    expect(fields()).toEqual(['', originSuggestion ? 'Near' : '', 'origin']);
    expect(search.error?.origin).toMatch(/^Your location can't be found/);
  },
);

describe('on the map', () => {
  const pan = () => runInAction(() => MapStore.setIsPanning(true));
  const rest = async (longitude: number) => {
    MapStore.setMapRegion({ latitude: 0.5, longitude, latitudeDelta: 1, longitudeDelta: 1 });
    MapStore.setIsPanning(false);
    await settle();
  };
  beforeEach(async () => {
    await open({ originSuggestion: near, destinationSuggestion: far });
    search.handlePressSetLocationOnMap();
    await rest(0.4);
  });

  test('the centre gives the field its name, and while the map moves it has none', async () => {
    expect(moveMapTo).toHaveBeenCalledWith(0.5, 1.5);
    expect(fields()).toEqual(['Near', '1 Bay Street', 'destination']);
    expect(search.isConfirmDisabled).toBe(false);
    pan();
    expect(fields()).toEqual(['Near', 'Loading...', 'destination']);
    expect(search.isConfirmDisabled).toBe(true);
    await rest(1.5);
    expect(search.error?.destination).toMatch(/^Dropoff isn't available/);
    expect(search.isConfirmDisabled).toBe(true);
  });

  test('a name that could not be had is asked for again on confirming', async () => {
    pan();
    jest.mocked(reverseGeocode).mockRejectedValue(new Error('offline'));
    await rest(0.6);
    await search.handleConfirmMapRegion();
    expect(handleActionError).toHaveBeenCalled();
    expect(search.isShowingMap).toBe(true);

    jest.mocked(reverseGeocode).mockResolvedValue({ address: '' });
    await search.handleConfirmMapRegion();
    await settle();
    expect(search.isShowingMap).toBe(false);
    expect(confirmPickup).toHaveBeenCalledWith(
      expect.objectContaining({ requestedDropoffLocation: buildPoint(0.6, 0.5) }),
    );
  });

  test('a press into a field leaves the map with no place chosen', () => {
    search.setIsShowingMap(false);
    expect(SearchScreenStore.destinationSearchField.selectedSuggestion).toBeNull();
    expect(fields()[1]).toBe('1 Bay Street');
  });

  test('nothing is left of a place without a name', () => {
    pan();
    search.setIsShowingMap(false);
    expect(fields()[1]).toBe('');
    expect(SearchScreenStore.validAreaList).toBeNull();
  });

  test('a swap takes the centre along and stays at the same field', () => {
    search.handleSwap(true);
    expect(fields()).toEqual(['1 Bay Street', 'Near', 'destination']);
    expect(search.isShowingMap).toBe(false);
  });
});

test('the arrow keys choose a row, which Enter takes', async () => {
  await open({ originSuggestion: near });
  runInAction(() => SearchScreenStore.setSearchTerm('sta'));
  await settle();
  jest.mocked(fetchPlaceDetails).mockResolvedValueOnce(details);
  const press = (key: string) =>
    search.handleKeyPress({ nativeEvent: { key }, preventDefault: jest.fn() }, 'destination');
  press('Enter');
  expect(fields()).toEqual(['Near', 'sta', 'destination']);

  const rows = search.list.suggestions.length;
  for (let at = 0; at < rows + 2; at += 1) press('ArrowDown');
  expect(search.activeDescendantIndex).toBe(rows);
  for (let at = 0; at < rows; at += 1) press('ArrowUp');
  expect(search.list.suggestions[search.activeDescendantIndex]?.name).toBe('sta');
  press('Enter');
  await settle();
  expect(confirmPickup).toHaveBeenCalledTimes(1);
});
