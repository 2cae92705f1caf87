import { makeAutoObservable, observableRef } from 'mobx';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { LocationStore } from '@/app/location/LocationStore';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { mapAddressToAutoSuggestion } from '@/app/suggestions/mapAddressToAutoSuggestion';
import type { MapRegion } from '@/device/map/MapView.types';
import type { Point } from '@/domain/records/Geometry';
import type { ValidArea } from '@/map/ValidArea';
import { AutoSuggestHelper, type SearchIndex } from './AutoSuggestHelper';
import { AutoSuggestStoreClass } from './AutoSuggestStoreClass';
import { SearchField } from './SearchField';
import { SearchFieldType } from './SearchFieldType';
import { shortenAddress } from './shortenAddress';

/**
 * The rider's search for a trip. It outlives the search screen, so that whoever goes back to it finds
 * the places chosen before. Without a field type, operations act on the field being edited, else on
 * the destination.
 */
export class SearchScreenStoreClass {
  originSearchField = new SearchField();
  destinationSearchField = new SearchField();
  /** The field being edited. */
  currentSearchFieldType: SearchFieldType | null = null;
  /** The rider sets a place on the map in place of the list. */
  isShowingMap = false;
  areStopsHidden = true;
  /** The zones that the map draws; null or none: all. */
  validAreaList: ValidArea[] | null = null;

  /** The pair that was last confirmed. */
  previousOriginSelectedSuggestion: AutoSuggestion | null = null;
  previousDestinationSelectedSuggestion: AutoSuggestion | null = null;
  searchIndex: SearchIndex | null = null;
  readonly autoSuggestStore = new AutoSuggestStoreClass();

  constructor() {
    makeAutoObservable(
      this,
      {
        originSearchField: observableRef,
        destinationSearchField: observableRef,
        validAreaList: observableRef,
        previousOriginSelectedSuggestion: false,
        previousDestinationSelectedSuggestion: false,
      },
      { autoBind: true },
    );
  }

  getSearchField(type = this.currentSearchFieldType): SearchField {
    return type === SearchFieldType.Origin ? this.originSearchField : this.destinationSearchField;
  }

  getSearchTerm(type?: SearchFieldType): string {
    return this.getSearchField(type).searchTerm;
  }

  getRegionSuggestion(type?: SearchFieldType): AutoSuggestion | null {
    return this.getSearchField(type).mapRegionSuggestion;
  }

  /** The suggestions of the field being edited, else those of the origin. */
  getSearchSuggestions(): Promise<AutoSuggestion[]> {
    return this.getSuggestions(this.currentSearchFieldType ?? SearchFieldType.Origin);
  }

  async getSuggestions(type: SearchFieldType): Promise<AutoSuggestion[]> {
    const search = this.getSearchTerm(type);
    // All at once: on a slow network one answer after the other takes seconds.
    const [places, foundStops, fixed, recent] = await Promise.all([
      search && AutoSuggestHelper.getPlacesSuggestions(search, this.getReferencePoint()),
      AutoSuggestHelper.getStopSuggestion(search),
      this.autoSuggestStore.getFixedSuggestions(type === SearchFieldType.Origin),
      AutoSuggestHelper.getRecentlyUsedLocations(search),
    ]);
    const favorites = AutoSuggestHelper.getFavoriteSuggestions(search, this.searchIndex);
    return AutoSuggestHelper.arrangeSuggestions(search, {
      fixed,
      favorites,
      recent,
      foundStops,
      places: places || [],
    });
  }

  /** Where searched places should be near. */
  getReferencePoint(): Point | null {
    return (
      this.originSearchField.selectedSuggestion?.location ??
      this.destinationSearchField.selectedSuggestion?.location ??
      LocationStore.getCurrentLocationPointWithPermission()
    );
  }

  /** What a chosen place puts into its field. */
  getAddress({ type, name, address }: AutoSuggestion): string {
    return TYPES_SHOWN_BY_NAME.includes(type) ? name : address || name;
  }

  createSearchIndex(): void {
    this.searchIndex = AutoSuggestHelper.createFavoritesIndex();
  }

  savePreviousOriginDestination(): void {
    this.previousOriginSelectedSuggestion = this.originSearchField.selectedSuggestion;
    this.previousDestinationSelectedSuggestion = this.destinationSearchField.selectedSuggestion;
  }

  setCurrentSearchField(type: SearchFieldType | null): void {
    this.currentSearchFieldType = type;
  }

  handleFocusChange(type: SearchFieldType): void {
    this.setCurrentSearchField(type);
  }

  setStopsHidden(areStopsHidden: boolean): void {
    this.areStopsHidden = areStopsHidden;
  }

  setIsShowingMap(isShowingMap: boolean): void {
    this.isShowingMap = isShowingMap;
  }

  setValidAreaList(areas: ValidArea[] | null): void {
    this.validAreaList = areas;
  }

  setAutoSuggestion(suggestion: AutoSuggestion | null, type?: SearchFieldType): void {
    this.getSearchField(type).selectedSuggestion = suggestion;
    this.fillSearchTerm(type);
  }

  /** A choice without any text leaves what was typed. */
  fillSearchTerm(type?: SearchFieldType): void {
    const field = this.getSearchField(type);
    const { selectedSuggestion } = field;
    const address = selectedSuggestion && this.getAddress(selectedSuggestion);
    if (address !== '') field.searchTerm = shortenAddress(address ?? '');
  }

  /** A text typed over a choice undoes it. */
  setSearchTerm(searchTerm: string, type?: SearchFieldType): void {
    const field = this.getSearchField(type);
    field.searchTerm = searchTerm;
    field.selectedSuggestion = null;
  }

  /** Names the map's centre for the field, also when the two ends change places meanwhile. */
  async setMapRegion(region: MapRegion | null, type?: SearchFieldType): Promise<void> {
    const field = this.getSearchField(type);
    if (!region) return field.setMapRegionSuggestion(null);

    const isLatest = field.mapRegionCalls.begin();
    const suggestion = await AutoSuggestHelper.mapRegionToAutoSuggestion(region);
    if (isLatest()) field.setMapRegionSuggestion(suggestion);
  }

  clearField(type?: SearchFieldType): void {
    this.getSearchField(type).clear();
  }

  /** For a new search. The pair that was last confirmed stays. */
  clear(): void {
    this.originSearchField.clear();
    this.destinationSearchField.clear();
    this.currentSearchFieldType = null;
    this.validAreaList = null;
  }

  /**
   * For a trip that no search led to. Going back from it must not bring up the last searched one, and
   * once it is booked the rider may want the way back.
   */
  replaceSearchedTrip(trip: TripPlaces = {}): void {
    this.clear();
    const pickup = suggestPlace(trip.requestedPickupAddress, trip.requestedPickupLocation);
    const dropoff = suggestPlace(trip.requestedDropoffAddress, trip.requestedDropoffLocation);
    this.setAutoSuggestion(pickup, SearchFieldType.Origin);
    this.setAutoSuggestion(dropoff, SearchFieldType.Destination);
    this.savePreviousOriginDestination();
  }

  /** Called at sign-out, so that the next rider finds nothing of this one. */
  endSession(): void {
    this.clear();
    this.isShowingMap = false;
    this.areStopsHidden = true;
    this.previousOriginSelectedSuggestion = null;
    this.previousDestinationSelectedSuggestion = null;
    this.searchIndex = null;
  }

  swapOriginAndDestinationTerms(keepsCurrentField: boolean): void {
    if (!keepsCurrentField) {
      this.currentSearchFieldType =
        this.currentSearchFieldType === SearchFieldType.Origin
          ? SearchFieldType.Destination
          : SearchFieldType.Origin;
    }
    const { originSearchField, destinationSearchField } = this;
    this.originSearchField = destinationSearchField;
    this.destinationSearchField = originSearchField;
  }

  /** For a rider who goes back to the search. */
  populateOriginDestinationFromPrevious(): void {
    this.setAutoSuggestion(this.previousDestinationSelectedSuggestion, SearchFieldType.Destination);
    this.setAutoSuggestion(this.previousOriginSelectedSuggestion, SearchFieldType.Origin);
  }
}

type TripPlaces = Pick<
  EstimateInput,
  | 'requestedPickupAddress'
  | 'requestedPickupLocation'
  | 'requestedDropoffAddress'
  | 'requestedDropoffLocation'
>;

const suggestPlace = (address?: string | null, location?: Point | null): AutoSuggestion | null =>
  address && location ? mapAddressToAutoSuggestion(address, location) : null;

const TYPES_SHOWN_BY_NAME: readonly AutoSuggestType[] = [
  AutoSuggestType.SetLocationOnMap,
  AutoSuggestType.Stop,
  AutoSuggestType.PlacesPrediction,
  AutoSuggestType.Favorite,
];

export const SearchScreenStore = new SearchScreenStoreClass();
