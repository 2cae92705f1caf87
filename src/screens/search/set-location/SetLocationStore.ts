import { makeAutoObservable, observableRef } from 'mobx';
import { fetchAddress } from '@/app/booking/fetchAddress';
import { handleSilently } from '@/app/errors/handleSilently';
import { showFailure } from '@/app/errors/showFailure';
import { LatestCall } from '@/app/LatestCall';
import { LocationStore } from '@/app/location/LocationStore';
import { fetchPlaceDetails } from '@/app/requests/places';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { st } from '@/app/texts/st';
import type { MapRegion } from '@/device/map/MapView.types';
import type { Point } from '@/domain/records/Geometry';
import { AutoSuggestHelper } from '../AutoSuggestHelper';
import { AutoSuggestStoreClass } from '../AutoSuggestStoreClass';
import { fillLocationInfo } from '../fillLocationInfo';

const TYPING_PAUSE_MS = 250;

interface LocationData {
  location: Point | null;
  address: string | null;
}

/** One place that the rider searches for or sets on a map. Every owner makes its own. */
export class SetLocationStore {
  readonly autoSuggestion = new AutoSuggestStoreClass();
  locationData: LocationData = { location: null, address: null };

  private readonly typing = new LatestCall();
  private readonly selections = new LatestCall();

  constructor() {
    makeAutoObservable(this, { locationData: observableRef }, { autoBind: true });
  }

  set(data: Partial<LocationData>): void {
    this.locationData = { ...this.locationData, ...data };
  }

  setMapRegionSuggestion(region: MapRegion | null): Promise<void> {
    return this.autoSuggestion.setMapRegionSuggestion(region);
  }

  /** Takes the map's centre. Where its name could not be had, it is asked for again, and may fail. */
  async setSearchToMapRegion(region: MapRegion): Promise<void> {
    const { autoSuggestion } = this;
    const suggestion =
      autoSuggestion.mapRegionSuggestion ?? (await AutoSuggestHelper.nameMapCenter(region));
    if (suggestion) await this.select(suggestion);
  }

  async setSearchAutoSuggestion(suggestion: AutoSuggestion): Promise<void> {
    const isDenied = await LocationStore.permissionsDenied();
    if (suggestion.type === AutoSuggestType.CurrentLocation) {
      // A rider who can't be found must not get the place that they chose before.
      this.set({ location: null, address: null });
      if (isDenied) return LocationStore.noLocationPermissionAlert();
      if (!(await fillLocationInfo(suggestion))) {
        const title = st.helpers.errorHelpers.generalAlertTitle();
        return showFailure(title, st.screens.search.positionUnknown());
      }
    }
    await this.select(suggestion);
  }

  createSearchIndex(): void {
    this.autoSuggestion.createSearchIndex();
  }

  getSearchSuggestions({
    includeFavoriteLocations,
  }: {
    includeFavoriteLocations: boolean;
  }): Promise<AutoSuggestion[]> {
    return this.autoSuggestion.getSuggestions({
      includeCurrentLocation: true,
      includeFavoriteLocations,
    });
  }

  /** The text counts at once; what matches it is fetched when the rider pauses. */
  async setSearchTerm(text: string): Promise<void> {
    const isLatest = this.typing.begin();
    this.autoSuggestion.selectAutoSuggestion(null);
    this.autoSuggestion.searchTerm = text;
    await new Promise((resolve) => setTimeout(resolve, TYPING_PAUSE_MS));
    if (!isLatest()) return;
    await this.autoSuggestion.setSearchTerm(
      text,
      LocationStore.getCurrentLocationPointWithPermission(),
    );
  }

  clearAutoSuggestion(): void {
    this.typing.cancel();
    this.selections.cancel();
    this.autoSuggestion.clear();
  }

  async getLocationAndAddress(suggestion: AutoSuggestion): Promise<LocationData> {
    const { type, name, address = null, location = null, placeId = '' } = suggestion;
    if (type === AutoSuggestType.PlacesPrediction) {
      const place = AutoSuggestHelper.mapPlaceDetail(await fetchPlaceDetails({ placeId }));
      return { location: place.location, address: place.address };
    }
    if (type === AutoSuggestType.Stop) return { location, address: name };

    const isPosition = type === AutoSuggestType.Geocode || type === AutoSuggestType.CurrentLocation;
    if (!isPosition || !location) return { location, address };
    return {
      location,
      address: (await this.getAddressFromGeocode(suggestion)) ?? (address || name),
    };
  }

  /** Null when it can't be found out. */
  async getAddressFromGeocode({ location }: AutoSuggestion): Promise<string | null> {
    if (!location) return null;
    try {
      return await fetchAddress(location);
    } catch (error) {
      handleSilently(error);
      return null;
    }
  }

  /** What was chosen before counts no more, also when this place can't be found. */
  private async select(suggestion: AutoSuggestion): Promise<void> {
    const isLatest = this.selections.begin();
    this.typing.cancel();
    this.autoSuggestion.selectAutoSuggestion(suggestion);
    if (suggestion.type === AutoSuggestType.SetLocationOnMap) return;

    this.set({ location: null, address: null });
    const data = await this.getLocationAndAddress(suggestion);
    if (isLatest()) this.set(data);
  }
}
