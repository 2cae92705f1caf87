import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { LocationStore } from '@/app/location/LocationStore';
import { reverseGeocode } from '@/app/requests/places';
import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { HomeFavIconRow } from './HomeFavIconRow';

const { UpdatedRiderInterface, ValidatePickupAndDropoffLocationsRider } = FeatureFlag;

jest.mock('@/app/requests/places', () => ({ reverseGeocode: jest.fn() }));
const mockNavigate = jest.fn();
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigate,
}));
const navigateToSearch = jest.fn();
const setFavorite = jest.fn();

const favorite = (id: string, type: string, longitude = 0.5) =>
  ({ id, type, name: id, address: `${id} street`, location: buildPoint(longitude, 0.5) }) as const;
const zone = {
  serviceId: 'bus',
  direction: 'any',
  area: {
    type: 'Polygon',
    coordinates: [
      [
        [0, 0],
        [1, 0],
        [1, 1],
        [0, 1],
        [0, 0],
      ],
    ],
  },
} as ZoneEntry;

const estimateInputStore = new EstimateInputStore();
const draw = async (
  favorites: object[],
  {
    flags = [] as string[],
    isGranted = true,
    isLeaveNowAllowed = false,
    position = { latitude: 0.2, longitude: 0.2 },
  } = {},
) => {
  runInAction(() => {
    AuthenticatorHelper.organization = { featureFlags: flags } as Organization;
    AuthenticatorHelper.rider = {} as Rider;
    FavoriteLocationStore.favorites = favorites as FavoriteLocation[];
    ServiceStore.zonesMap = new Map([['zone', zone]]);
    ServiceStore.isLeaveNowAllowed = isLeaveNowAllowed;
    LocationStore.locationPermissionResult = { granted: isGranted, canAskAgain: true };
    LocationStore.setCurrentLocation({ coords: { ...position, accuracy: 1 }, timestamp: 0 });
  });
  await render(
    <HomeFavIconRow
      navigateToSearch={navigateToSearch}
      handleNavigateSetFavoriteLocation={setFavorite}
      estimateInputStore={estimateInputStore}
    />,
  );
};
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(reverseGeocode).mockResolvedValue({ address: '1 Here' } as never);
});

test('home and work come first, and what is missing can be set', async () => {
  await draw([favorite('Gym', 'gym'), favorite('Office', 'work'), favorite('Lab', 'work')]);
  const rows = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(rows).toEqual(['Set home', 'Office', 'Lab', 'Gym', 'Add favorite location']);
  await press('Set home');
  await press('Add favorite location');
  expect(setFavorite.mock.calls).toEqual([[{ type: 'home' }], [{ type: 'other' }]]);
});

test('nothing stands there to be pressed before the places are known', async () => {
  FavoriteLocationStore.clear();
  await draw([]);
  expect(screen.queryAllByRole('button')).toEqual([]);
  // Also a refusal lets the rider set a place.
  await act(() => FavoriteLocationStore.fetchFavoriteLocations());
  expect(screen.getByText('Set home')).toBeTruthy();
});

const validated = [ValidatePickupAndDropoffLocationsRider];
const far = { latitude: 5, longitude: 5 };
test.each([
  { what: 'nothing in the way', leads: 'pickup' },
  { what: 'no permission', isGranted: false, leads: 'search without an origin' },
  { what: 'no leaving now', flags: [UpdatedRiderInterface], leads: 'search without an origin' },
  { what: 'leaving now', flags: [UpdatedRiderInterface], isLeaveNowAllowed: true, leads: 'pickup' },
  { what: 'a place outside the zones', flags: validated, place: 7, leads: 'search' },
  { what: 'a rider outside the zones', flags: validated, position: far, leads: 'pickup' },
])('with $what a press leads to: $leads', async ({ leads, place, ...state }) => {
  // What an earlier booking left behind.
  estimateInputStore.setEstimateInput({ requestedPickupTs: 1 });
  await draw([favorite('Gym', 'gym', place)], state);
  await press('Gym');

  const [search] = navigateToSearch.mock.lastCall ?? [];
  const [path, options] = mockNavigate.mock.lastCall ?? [];
  expect(estimateInputStore.estimateInput?.requestedPickupTs).toBeUndefined();
  if (leads === 'pickup') {
    expect(search).toBeUndefined();
    expect(path).toBe('/estimate/confirm-origin');
    expect(options.state.estimateInput).toMatchObject({
      requestedDropoffLocationName: 'Gym',
      requestedPickupLocationName: 'Current Location',
    });
  } else {
    expect(path).toBeUndefined();
    expect(search.destinationSuggestion.name).toBe('Gym');
    expect(!!search.originSuggestion).toBe(leads === 'search');
  }
});
