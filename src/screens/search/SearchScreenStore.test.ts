import { reverseGeocode } from '@/app/requests/places';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { SearchScreenStoreClass } from './SearchScreenStore';

jest.mock('@/app/requests/places');

const place = (name: string, fields: Partial<AutoSuggestion> = {}): AutoSuggestion => ({
  type: 'recent',
  key: name,
  name,
  searchKey: name,
  ...fields,
});
const region = (latitude: number) => ({
  latitude,
  longitude: 1,
  latitudeDelta: 1,
  longitudeDelta: 1,
});

test.each([
  [place('Home', { type: 'favorite', address: '1 Bay Street, Vancouver' }), 'Home'],
  [place('x', { address: '12 Main Street, Springfield' }), '12 Main Street'],
  [place('x', { address: ' JAPAN , Tokyo, Ginza 4' }), ' Ginza 4'],
  [place('Current Location', { type: 'currentLocation', address: null }), 'Current Location'],
  [place(''), 'typed'],
  [null, ''],
])('%j fills its field with "%s"', (suggestion, text) => {
  const store = new SearchScreenStoreClass();
  store.setSearchTerm('typed', 'origin');
  store.setAutoSuggestion(suggestion, 'origin');
  expect(store.getSearchTerm('origin')).toBe(text);
});

test('a new search forgets the fields but not the last confirmed pair; the end of a session both', () => {
  const store = new SearchScreenStoreClass();
  store.setAutoSuggestion(place('A'), 'origin');
  store.setAutoSuggestion(place('B'));
  store.savePreviousOriginDestination();
  store.swapOriginAndDestinationTerms(false);
  expect(store.currentSearchFieldType).toBe('origin');
  expect([store.getSearchTerm(), store.getSearchTerm('destination')]).toEqual(['B', 'A']);

  store.clear();
  store.populateOriginDestinationFromPrevious();
  expect([store.getSearchTerm('origin'), store.getSearchTerm()]).toEqual(['A', 'B']);

  store.endSession();
  store.populateOriginDestinationFromPrevious();
  expect([store.getSearchTerm('origin'), store.getSearchTerm()]).toEqual(['', '']);
});

test('a trip that no search led to can be turned round, like a searched one', () => {
  const store = new SearchScreenStoreClass();
  store.setAutoSuggestion(place('Searched'));
  store.replaceSearchedTrip({
    requestedPickupAddress: 'A',
    requestedPickupLocation: { type: 'Point', coordinates: [1, 2] },
    requestedDropoffAddress: 'B',
    requestedDropoffLocation: { type: 'Point', coordinates: [3, 4] },
  });
  store.populateOriginDestinationFromPrevious();
  store.swapOriginAndDestinationTerms(false);
  expect(store.originSearchField.selectedSuggestion?.location?.coordinates).toEqual([3, 4]);
  expect(store.destinationSearchField.selectedSuggestion?.name).toBe('A');

  store.replaceSearchedTrip();
  expect(store.getSearchTerm('origin')).toBe('');
});

test('the newest centre of the map names the field, wherever the field sits by then', async () => {
  const store = new SearchScreenStoreClass();
  const answers: ((answer: { address: string }) => void)[] = [];
  jest
    .mocked(reverseGeocode)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const older = store.setMapRegion(region(1), 'origin');
  const newer = store.setMapRegion(region(2), 'origin');
  store.swapOriginAndDestinationTerms(true);
  answers[1]?.({ address: 'newer' });
  await newer;
  answers[0]?.({ address: 'older' });
  await older;
  expect(store.getRegionSuggestion('destination')?.name).toBe('newer');
  expect(store.getRegionSuggestion('origin')).toBeNull();
});
