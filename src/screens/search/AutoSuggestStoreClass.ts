import { makeAutoObservable, observableRef } from 'mobx';
import { LatestCall } from '@/app/LatestCall';
import { LocationStore } from '@/app/location/LocationStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import type { MapRegion } from '@/device/map/MapView.types';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import type { Point } from '@/domain/records/Geometry';
import { AutoSuggestHelper, type SearchIndex } from './AutoSuggestHelper';
import { shareCalls } from './shareCalls';

const sharePositions = shareCalls<AutoSuggestion>();

/** The places suggested for one text field. Every owner makes its own. */
export class AutoSuggestStoreClass {
  selectedSuggestion: AutoSuggestion | null = null;
  searchTerm = '';
  /** The named centre of the owner's map. */
  mapRegionSuggestion: AutoSuggestion | null = null;
  searchIndex: SearchIndex | null = null;
  placeSuggestions: AutoSuggestion[] | null = null;
  stopSuggestions: AutoSuggestion[] | null = null;

  private readonly latest = {
    places: new LatestCall(),
    stops: new LatestCall(),
    mapRegion: new LatestCall(),
  };

  constructor() {
    makeAutoObservable(
      this,
      {
        selectedSuggestion: observableRef,
        mapRegionSuggestion: observableRef,
        placeSuggestions: observableRef,
        stopSuggestions: observableRef,
      },
      { autoBind: true },
    );
  }

  selectAutoSuggestion(suggestion: AutoSuggestion | null): void {
    this.selectedSuggestion = suggestion;
  }

  /** Fetches what matches the text. Places near the reference point come first. */
  async setSearchTerm(searchTerm: string, referencePoint: Point | null): Promise<void> {
    this.searchTerm = searchTerm;
    await Promise.all([
      this.searchPlaceSuggestions(searchTerm, referencePoint),
      this.searchStopSuggestions(searchTerm),
    ]);
  }

  async searchStopSuggestions(searchTerm: string): Promise<void> {
    const isLatest = this.latest.stops.begin();
    const stops = await AutoSuggestHelper.getStopSuggestion(searchTerm);
    if (isLatest()) this.setStopSuggestions(stops);
  }

  async setMapRegionSuggestion(region: MapRegion | null): Promise<void> {
    const isLatest = this.latest.mapRegion.begin();
    const suggestion = region && (await AutoSuggestHelper.mapRegionToAutoSuggestion(region));
    if (isLatest()) this.takeMapRegionSuggestion(suggestion);
  }

  getInitialStopSuggestions(): AutoSuggestion[] {
    return AutoSuggestHelper.mapStopsToAutoSuggestion(ServiceStore.stopsInAvailableZones);
  }

  /** Choices that don't depend on the typed text: a place on the map, and the rider's position. */
  async getFixedSuggestions(includeCurrentLocation: boolean): Promise<AutoSuggestion[]> {
    const onMap = OS === OsType.Web ? [] : [AutoSuggestHelper.mapSetOnMapToAutoSuggestion()];
    if (!includeCurrentLocation) return onMap;

    const position = LocationStore.getFoundPosition();
    const current = await sharePositions(
      `${position?.coords.latitude} ${position?.coords.longitude}`,
      () => AutoSuggestHelper.mapPositionToAutoSuggestion(position),
    );
    return [...onMap, current];
  }

  async getSuggestions({
    includeCurrentLocation,
    includeFavoriteLocations = true,
  }: {
    includeCurrentLocation: boolean;
    includeFavoriteLocations?: boolean;
  }): Promise<AutoSuggestion[]> {
    const { searchTerm } = this;
    const [fixed, recent] = await Promise.all([
      this.getFixedSuggestions(includeCurrentLocation),
      AutoSuggestHelper.getRecentlyUsedLocations(searchTerm),
    ]);
    const favorites = includeFavoriteLocations
      ? AutoSuggestHelper.getFavoriteSuggestions(searchTerm, this.searchIndex)
      : [];
    return AutoSuggestHelper.arrangeSuggestions(searchTerm, {
      fixed,
      favorites,
      recent,
      foundStops: this.stopSuggestions ?? [],
      places: this.placeSuggestions ?? [],
    });
  }

  createSearchIndex(): void {
    this.searchIndex = AutoSuggestHelper.createFavoritesIndex();
  }

  clear(): void {
    // What is still on its way belongs to what was typed before.
    this.latest.places.cancel();
    this.latest.mapRegion.cancel();
    this.selectedSuggestion = null;
    this.searchTerm = '';
    this.mapRegionSuggestion = null;
    this.placeSuggestions = null;
  }

  private async searchPlaceSuggestions(
    searchTerm: string,
    referencePoint: Point | null,
  ): Promise<void> {
    const isLatest = this.latest.places.begin();
    const places = searchTerm
      ? await AutoSuggestHelper.getPlacesSuggestions(searchTerm, referencePoint)
      : null;
    if (isLatest()) this.setPlaceSuggestions(places);
  }

  private setPlaceSuggestions(suggestions: AutoSuggestion[] | null): void {
    this.placeSuggestions = suggestions;
  }

  private setStopSuggestions(suggestions: AutoSuggestion[]): void {
    this.stopSuggestions = suggestions;
  }

  private takeMapRegionSuggestion(suggestion: AutoSuggestion | null): void {
    this.mapRegionSuggestion = suggestion;
  }
}
