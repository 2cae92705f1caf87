import Fuse from 'fuse.js/basic';
import { handleError } from '@/app/errors/handleError';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { hasPlace } from '@/app/favorites/hasPlace';
import {
  getAddressSuggestions,
  listStops,
  reverseGeocode,
  searchPlaces,
} from '@/app/requests/places';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { joinSearchKey } from '@/app/suggestions/joinSearchKey';
import { mapAddressToAutoSuggestion } from '@/app/suggestions/mapAddressToAutoSuggestion';
import { mapFavoriteToAutoSuggestion } from '@/app/suggestions/mapFavoriteToAutoSuggestion';
import { mapPositionToAutoSuggestion } from '@/app/suggestions/mapPositionToAutoSuggestion';
import { st } from '@/app/texts/st';
import type { MapCoordinate } from '@/device/map/MapView.types';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { ServiceStatus } from '@/domain/enumerations/ServiceStatus';
import { ServiceType } from '@/domain/enumerations/ServiceType';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import type { Point } from '@/domain/records/Geometry';
import type { PlaceDetails } from '@/domain/records/PlaceDetails';
import type { PlacePrediction } from '@/domain/records/PlacePrediction';
import type { Stop } from '@/domain/records/Stop';
import { mapFavoriteTypeToColor } from '@/ui/favorites/mapFavoriteTypeToColor';
import { mapFavoriteTypeToIcon } from '@/ui/favorites/mapFavoriteTypeToIcon';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { colors } from '@/ui/theme/colors';
import { debounceCalls } from './debounceCalls';
import type { PlaceDetail } from './PlaceDetail';
import { shareCalls } from './shareCalls';

export type SearchIndex = Fuse<AutoSuggestion>;

const MOST_STOPS = 20;
const PLACES_WAIT_MS = 200;
const shareAddresses = shareCalls<Awaited<ReturnType<typeof getAddressSuggestions>>>();

/** Every source of places, and how its answers become suggestions. A source that fails is empty. */
export class AutoSuggestHelper {
  static mapFavoriteToAutoSuggestion = mapFavoriteToAutoSuggestion;
  static mapPositionToAutoSuggestion = mapPositionToAutoSuggestion;

  static async getStopSuggestion(search: string): Promise<AutoSuggestion[]> {
    const token = AuthenticatorHelper.userOrgToken;
    if (!token) return [];

    try {
      const answer = await listStops(token, {
        limit: MOST_STOPS,
        serviceType: ServiceType.OnDemand,
        serviceStatus: ServiceStatus.Enabled,
        isVisibleToDodudEru: true,
        search,
      });
      const stops = answer?.body.data ?? [];
      const served = stops.filter(({ zoneId }) => ServiceStore.zonesMap.has(zoneId));
      return AutoSuggestHelper.mapStopsToAutoSuggestion(served);
    } catch (error) {
      handleError({ error });
      return [];
    }
  }

  /** The addresses that the platform remembers for the rider. */
  static async getRecentlyUsedLocations(search: string): Promise<AutoSuggestion[]> {
    try {
      const { data } = await shareAddresses(AuthenticatorHelper.accountId, getAddressSuggestions);
      const term = search.toLocaleLowerCase();
      return data
        .filter(({ address }) => address.toLocaleLowerCase().includes(term))
        .map(({ address, location }) => mapAddressToAutoSuggestion(address, location));
    } catch (error) {
      handleError({ error });
      return [];
    }
  }

  /** Those that match the text, best first; without a text or an index all of them. */
  static getFavoriteSuggestions(search: string, index: SearchIndex | null): AutoSuggestion[] {
    return search && index
      ? index.search(search).map(({ item }) => item)
      : AutoSuggestHelper.mapFavoritesArrayToAutoSuggestion(FavoriteLocationStore.favorites);
  }

  /** Null when the search fails. Places near the reference point come first. */
  static getPlacesSuggestions = debounceCalls(
    async (search: string, referencePoint: Point | null): Promise<AutoSuggestion[] | null> => {
      try {
        const predictions = await searchPlaces(search, referencePoint ?? undefined);
        return AutoSuggestHelper.formatPlacesAutocompleteResponse(predictions);
      } catch (error) {
        handleError({ error });
        return null;
      }
    },
    PLACES_WAIT_MS,
  );

  static mapStopsToAutoSuggestion(stops: readonly Stop[]): AutoSuggestion[] {
    const first = AutoSuggestHelper.deduplicateByLocation(stops.slice(0, MOST_STOPS));
    return first.map(({ id, name, code, description, location }) => {
      const title = name || code;
      return {
        type: AutoSuggestType.Stop,
        key: id,
        name: title,
        description,
        searchKey: joinSearchKey(title, description),
        location,
      };
    });
  }

  /** Home and work first. */
  static mapFavoritesArrayToAutoSuggestion(
    favorites: readonly FavoriteLocation[],
  ): AutoSuggestion[] {
    const isMain = ({ type }: FavoriteLocation) =>
      type === FavoriteLocationType.Home || type === FavoriteLocationType.Work;
    return [...favorites.filter(isMain), ...favorites.filter((favorite) => !isMain(favorite))]
      .filter(hasPlace)
      .map(mapFavoriteToAutoSuggestion);
  }

  /** The named centre of a map; null when it can't be named now. */
  static async mapRegionToAutoSuggestion(center: MapCoordinate): Promise<AutoSuggestion | null> {
    try {
      return await AutoSuggestHelper.nameMapCenter(center);
    } catch (error) {
      handleError({ error });
      return null;
    }
  }

  /** As above, for a rider who waits for it: a failure reaches the caller. */
  static async nameMapCenter({
    latitude,
    longitude,
  }: MapCoordinate): Promise<AutoSuggestion | null> {
    // A map that shows no place yet reports 0, 0.
    if (latitude === 0 && longitude === 0) return null;

    const { address } = await reverseGeocode({ latitude, longitude });
    // A place without an address goes by its coordinates.
    const name = address || `${latitude.toFixed(2)}°, ${longitude.toFixed(2)}°`;
    return {
      type: AutoSuggestType.Geocode,
      key: 'geocodeResult',
      name,
      address: null,
      searchKey: name,
      location: buildPoint(longitude, latitude),
    };
  }

  static mapSetOnMapToAutoSuggestion(): AutoSuggestion {
    const name = st.screens.search.setLocationOnMap();
    return {
      type: AutoSuggestType.SetLocationOnMap,
      key: AutoSuggestType.SetLocationOnMap,
      name,
      searchKey: name,
    };
  }

  static formatPlacesAutocompleteResponse(
    predictions: readonly PlacePrediction[],
  ): AutoSuggestion[] {
    return predictions.map(({ placeId, label, subLabel }) => ({
      type: AutoSuggestType.PlacesPrediction,
      key: placeId,
      name: label,
      address: subLabel,
      searchKey: joinSearchKey(label, subLabel),
      location: null,
      placeId,
    }));
  }

  static mapPlaceDetail({ placeId, name, address, location }: PlaceDetails): PlaceDetail {
    return {
      id: placeId,
      name: name ?? null,
      address: address ?? null,
      location: location ? buildPoint(location[1], location[0]) : null,
    };
  }

  /**
   * With a text, what matches it comes before what can always be chosen. Without one it is the other
   * way round, and the stops are those of the organisation.
   */
  static arrangeSuggestions(
    search: string,
    {
      fixed,
      favorites,
      recent,
      foundStops,
      places,
    }: Record<'fixed' | 'favorites' | 'recent' | 'foundStops' | 'places', AutoSuggestion[]>,
  ): AutoSuggestion[] {
    if (search) return [...favorites, ...recent, ...foundStops, ...places, ...fixed];

    const knownStops = AutoSuggestHelper.mapStopsToAutoSuggestion(
      ServiceStore.stopsInAvailableZones,
    );
    return [...fixed, ...favorites, ...recent, ...knownStops];
  }

  static createFavoritesIndex(): SearchIndex {
    return AutoSuggestHelper.createSearchIndex(
      AutoSuggestHelper.mapFavoritesArrayToAutoSuggestion(FavoriteLocationStore.favorites),
    );
  }

  /** Finds a text near the beginning of the search key, small mistakes included. */
  static createSearchIndex(suggestions: readonly AutoSuggestion[]): SearchIndex {
    return new Fuse(suggestions, {
      keys: ['searchKey'],
      shouldSort: true,
      threshold: 0.4,
      location: 0,
      distance: 100,
      minMatchCharLength: 2,
    });
  }

  /** Of several stops at one place, keeps the first. */
  static deduplicateByLocation(stops: readonly Stop[]): Stop[] {
    return stops.filter(
      ({ location }, at) =>
        !stops.slice(0, at).some((earlier) => Geography.arePointsEqual(earlier.location, location)),
    );
  }

  static getIconForAutoSuggestType({ type, favoriteType }: AutoSuggestion): GlyphName {
    if (type === AutoSuggestType.Favorite) return mapFavoriteTypeToIcon(favoriteType);
    return searchItemIconMap[type] ?? 'location-pin';
  }

  static getColorForAutoSuggestType({ type, favoriteType }: AutoSuggestion): string {
    if (type === AutoSuggestType.Favorite) return mapFavoriteTypeToColor(favoriteType);
    return searchItemColorMap[type] ?? colors.paleRed;
  }
}

const searchItemIconMap: Partial<Record<AutoSuggestType, GlyphName>> = {
  [AutoSuggestType.Stop]: 'flag',
  [AutoSuggestType.SetLocationOnMap]: 'map-pin',
  [AutoSuggestType.PlacesPrediction]: 'location-pin',
  [AutoSuggestType.Place]: 'location-pin',
  [AutoSuggestType.Geocode]: 'map-pin',
  [AutoSuggestType.CurrentLocation]: 'location',
  [AutoSuggestType.Recent]: 'history',
};

const searchItemColorMap: Partial<Record<AutoSuggestType, string>> = {
  [AutoSuggestType.Stop]: colors.yellow,
  [AutoSuggestType.SetLocationOnMap]: colors.gray5,
  [AutoSuggestType.PlacesPrediction]: colors.paleRed,
  [AutoSuggestType.Place]: colors.paleRed,
  [AutoSuggestType.Geocode]: colors.gray5,
  [AutoSuggestType.CurrentLocation]: colors.gray5,
  [AutoSuggestType.Recent]: colors.blue50,
};
