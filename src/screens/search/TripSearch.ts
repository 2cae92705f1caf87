import { Keyboard } from 'react-native';
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { parseSuggestionToEstimateInput } from '@/app/booking/parseSuggestionToEstimateInput';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleSilently } from '@/app/errors/handleSilently';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { LatestCall } from '@/app/LatestCall';
import { LocationStore } from '@/app/location/LocationStore';
import { ApiStore } from '@/app/requests/ApiStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { st } from '@/app/texts/st';
import type { Point } from '@/domain/records/Geometry';
import { MapStore } from '@/map/MapStore';
import type { ValidArea } from '@/map/ValidArea';
import { AutoSuggestHelper } from './AutoSuggestHelper';
import { fillLocationInfo } from './fillLocationInfo';
import type { LocationFieldErrors } from './LocationFieldErrors';
import { PointValidator } from './PointValidator';
import { SearchFieldType } from './SearchFieldType';
import type { SearchRouteState } from './SearchRouteState';
import { SearchScreenStore as store } from './SearchScreenStore';
import { shortenAddress } from './shortenAddress';
import { SuggestionList } from './SuggestionList';
import { isPointValidationActive } from './usePointValidation';

const { Origin, Destination } = SearchFieldType;

export interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
}

interface Ways {
  moveMapTo: (latitude: number, longitude: number) => void;
  confirmPickup: (estimateInput: EstimateInput) => void;
}

/** What happens on the search screen while it shows. The two fields outlive it in their own store. */
export class TripSearch {
  readonly list = new SuggestionList();
  /** The row chosen with the arrow keys; none: -1 or past the last row. */
  activeDescendantIndex = -1;
  isNamingMapCenter = false;
  /** A chosen place while its details are fetched. */
  private pick: { suggestion: AutoSuggestion; type: SearchFieldType } | null = null;
  /** Why the last choice could not be taken. */
  private pickFailure: { type: SearchFieldType; text: string } | null = null;

  private readonly picks = new LatestCall();
  private readonly namings = new LatestCall();

  constructor(private readonly ways: Ways) {
    makeAutoObservable<this, 'ways' | 'pick'>(
      this,
      { ways: observableRef, pick: observableRef },
      { autoBind: true },
    );
  }

  /** Gives the function that ends it. */
  open(state: SearchRouteState | null, isReturning = false): () => void {
    // What the path was opened with is older than the pair that the rider comes back to.
    if (isReturning && store.previousOriginSelectedSuggestion) {
      store.populateOriginDestinationFromPrevious();
      store.setCurrentSearchField(state?.initialFocus ?? Destination);
    } else if (state) this.setInitialLocations(state);
    else store.setCurrentSearchField(Origin);
    if (state?.isPositionUnknown && !isReturning) this.tellPositionUnknown(Origin);
    this.list.open();

    const ends = [
      // While the map moves, its centre has no name: what it was called before must not be chosen.
      reaction(
        () => (MapStore.isPanning ? null : MapStore.mapRegion),
        () => void this.nameMapCenter(),
        { fireImmediately: true },
      ),
      reaction(() => !this.isShowingMap && this.list.question, this.list.scheduleRefresh),
      reaction(
        () => ApiStore.connected,
        (isConnected) => {
          if (isConnected) this.list.scheduleRefresh();
        },
      ),
      reaction(() => this.mapCenterText, this.showMapCenterText),
      reaction(
        () => this.validAreaList,
        (areas) => {
          store.setStopsHidden(!this.isShowingMap);
          store.setValidAreaList(areas);
        },
        { fireImmediately: true },
      ),
    ];
    return () => {
      ends.forEach((end) => end());
      this.close();
    };
  }

  get isPicking(): boolean {
    return this.pick !== null;
  }

  get isShowingMap(): boolean {
    return store.isShowingMap;
  }

  /** The map's centre isn't known yet. */
  get isGeocodeBusy(): boolean {
    return this.isNamingMapCenter || MapStore.isPanning;
  }

  /** What the list answers, until the rider has chosen from it. */
  get typedText(): string {
    const { searchTerm, selectedSuggestion } = store.getSearchField();
    return this.isShowingMap || selectedSuggestion ? '' : searchTerm;
  }

  get error(): LocationFieldErrors | null {
    const errors = this.validateLocations(
      this.getPlacedPoint(Origin),
      this.getPlacedPoint(Destination),
    );
    const { pickFailure } = this;
    return pickFailure && !errors?.[pickFailure.type]
      ? { origin: null, destination: null, ...errors, [pickFailure.type]: pickFailure.text }
      : errors;
  }

  get isConfirmDisabled(): boolean {
    return this.isGeocodeBusy || !!this.error?.[this.currentType];
  }

  handleChangeText(text: string): void {
    this.goOnAt(this.currentType);
    this.activeDescendantIndex = -1;
    // With a hardware keyboard a rider can type while the map shows.
    if (this.isShowingMap) this.setIsShowingMap(false);
    store.setSearchTerm(text);
  }

  handleOnFocus(type: SearchFieldType): void {
    this.activeDescendantIndex = -1;
    // Without a press: with a hardware keyboard or a screen reader.
    if (this.isShowingMap) {
      if (type !== this.currentType) this.takeMapCenter();
      this.setIsShowingMap(false);
    }
    store.handleFocusChange(type);
  }

  handleKeyPress(event: KeyPress, type: SearchFieldType): void {
    const { key } = event.nativeEvent;
    const index = this.activeDescendantIndex;
    const { suggestions } = this.list;
    const active = suggestions[index];
    if (key === 'ArrowUp' || key === 'ArrowDown') {
      event.preventDefault();
      this.activeDescendantIndex =
        key === 'ArrowUp' ? Math.max(-1, index - 1) : Math.min(suggestions.length, index + 1);
    } else if (active && (key === 'Enter' || key === 'Tab')) {
      event.preventDefault();
      if (active.type === AutoSuggestType.SetLocationOnMap) this.handlePressSetLocationOnMap();
      else void this.handlePressSearchResult(active, type);
    } else if (key === 'Esc') this.activeDescendantIndex = -1;
    // The keys above choose from the list, so it has to stay in sight. Phones send Enter also for the
    // key that puts the keyboard away: what was typed stays.
    else if (key !== 'Tab' && key !== 'Enter') this.list.noteTyping();
  }

  handleSwap(isShowingMap: boolean): void {
    AnalyticsHelper.track(EventName.SwitchOriginAndDestination);
    this.goOnAt(null);
    if (isShowingMap) {
      this.takeMapCenter();
      this.setIsShowingMap(false);
    }
    store.swapOriginAndDestinationTerms(isShowingMap);
  }

  setIsShowingMap(isShowingMap: boolean): void {
    if (isShowingMap === this.isShowingMap) return;
    store.setIsShowingMap(isShowingMap);
    if (!isShowingMap && store.getSearchTerm() === texts.loading()) store.clearField();
  }

  handlePressSetLocationOnMap(): void {
    Keyboard.dismiss();
    this.goOnAt(this.currentType);
    this.activeDescendantIndex = -1;
    const chosen = store.getSearchField().selectedSuggestion?.location;
    void store.setMapRegion(null);
    this.setIsShowingMap(true);
    this.moveMapTo(chosen ?? LocationStore.getCurrentLocationPointWithPermission());
    void this.nameMapCenter();
  }

  async handleConfirmMapRegion(): Promise<void> {
    const type = this.currentType;
    const suggestion = store.getRegionSuggestion(type) ?? (await this.nameMapCenterAgain());
    if (!suggestion || !this.isShowingMap || type !== this.currentType) return;

    store.setAutoSuggestion(suggestion, type);
    void this.handlePressSearchResult(suggestion, type);
    this.setIsShowingMap(false);
    this.moveMapTo(LocationStore.getCurrentLocationPointWithPermission());
  }

  /** Takes a place for a field and, once both ends are good, leads on. The newest choice wins. */
  async handlePressSearchResult(
    suggestion: AutoSuggestion,
    type: SearchFieldType = this.currentType,
  ): Promise<void> {
    this.goOnAt(type);
    const isLatest = this.picks.begin();
    this.pick = { suggestion, type };
    // The other end may be a start that was chosen before its details were there.
    let failing = type;
    try {
      const isDenied = await LocationStore.permissionsDenied();
      if (!isLatest()) return;
      if (isDenied && suggestion.type === AutoSuggestType.CurrentLocation) {
        await LocationStore.noLocationPermissionAlert();
        return;
      }

      const [origin, destination] = await Promise.all(
        [Origin, Destination].map((end) =>
          fillLocationInfo(
            end === type ? suggestion : store.getSearchField(end).selectedSuggestion,
          ).catch((error: unknown) => {
            failing = end;
            throw error;
          }),
        ),
      );
      if (isLatest()) this.takePick(type, origin ?? null, destination ?? null);
    } catch (error) {
      if (isLatest()) this.failPick(failing, error);
    } finally {
      if (isLatest()) runInAction(() => (this.pick = null));
    }
  }

  private get currentType(): SearchFieldType {
    return store.currentSearchFieldType ?? Destination;
  }

  private get validator(): PointValidator {
    return new PointValidator(ServiceStore.zonesMap, isPointValidationActive());
  }

  /** Where the field that is set on the map may lie. */
  private get validAreaList(): ValidArea[] | null {
    if (!this.isShowingMap) return null;
    const other = this.currentType === Origin ? Destination : Origin;
    const otherPoint = store.getSearchField(other).selectedSuggestion?.location ?? null;
    return this.validator.getValidAreaList(otherPoint, this.currentType);
  }

  /** What the field reads while it is set on the map. */
  private get mapCenterText(): string | null {
    if (!this.isShowingMap) return null;
    const name = store.getRegionSuggestion(this.currentType)?.name;
    return name ? shortenAddress(name) : texts.loading();
  }

  private showMapCenterText(text: string | null): void {
    if (text !== null) store.setSearchTerm(text, this.currentType);
  }

  private setInitialLocations({
    originSuggestion = null,
    destinationSuggestion = null,
    initialFocus,
  }: SearchRouteState): void {
    if (!originSuggestion) store.clearField(Origin);
    if (!destinationSuggestion) store.clearField(Destination);
    store.setAutoSuggestion(destinationSuggestion, Destination);
    store.setAutoSuggestion(originSuggestion, Origin);

    const errors = this.validateLocations(
      originSuggestion?.location,
      destinationSuggestion?.location,
      Origin,
    );
    store.setCurrentSearchField(initialFocus ?? getSelectedField(errors, originSuggestion));
  }

  /** Of two ends that no service joins, the one that is being edited is to blame. */
  private validateLocations(
    origin: Point | null | undefined,
    destination: Point | null | undefined,
    referenceField = store.currentSearchFieldType === Destination ? Origin : Destination,
  ): LocationFieldErrors | null {
    const { validator } = this;
    if (origin && destination) {
      return validator.validatePickupAndDropoff(origin, destination, referenceField);
    }
    if (!origin && !destination) return null;
    return {
      origin: origin ? validator.validatePoint(origin, Origin) : null,
      destination: destination ? validator.validatePoint(destination, Destination) : null,
    };
  }

  private getPlacedPoint(type: SearchFieldType): Point | null | undefined {
    const { selectedSuggestion, mapRegionSuggestion } = store.getSearchField(type);
    const isOnMap = this.isShowingMap && type === this.currentType;
    return (isOnMap ? mapRegionSuggestion : selectedSuggestion)?.location;
  }

  private takePick(
    type: SearchFieldType,
    origin: AutoSuggestion | null,
    destination: AutoSuggestion | null,
  ): void {
    // Of all that can be chosen, only the rider's own position may have no place, or none any more.
    const lost = [Origin, Destination].find(
      (end) =>
        !(end === Origin ? origin : destination) &&
        (end === type || store.getSearchField(end).selectedSuggestion),
    );
    store.setAutoSuggestion(type === Origin ? origin : destination, type);
    if (lost) {
      store.setAutoSuggestion(null, lost);
      store.setCurrentSearchField(lost);
      if (LocationStore.isGranted()) this.tellPositionUnknown(lost);
      else void LocationStore.noLocationPermissionAlert();
      return;
    }

    const errors = this.validateLocations(origin?.location, destination?.location);
    if (!origin || !destination || errors?.origin || errors?.destination) {
      store.setCurrentSearchField(getSelectedField(errors, origin));
      return;
    }

    this.setIsShowingMap(false);
    store.savePreviousOriginDestination();
    AnalyticsHelper.track(EventName.SetOriginAndDestination, {
      origin: origin.name,
      originType: origin.type,
      destination: destination.name,
      destinationType: destination.type,
    });
    this.ways.confirmPickup(parseSuggestionToEstimateInput(origin, destination));
  }

  private tellPositionUnknown(type: SearchFieldType): void {
    this.pickFailure = { type, text: texts.positionUnknown() };
  }

  /** The field stays as it was, and says why. */
  private failPick(type: SearchFieldType, error: unknown): void {
    handleSilently(error);
    const { networkError, errorOccurred } = st.errors;
    this.pickFailure = { type, text: isUnanswered(error) ? networkError() : errorOccurred() };
  }

  /** What was chosen for the other end stays. Its details come with the next choice. */
  private goOnAt(type: SearchFieldType | null): void {
    const { pick } = this;
    this.forgetPick();
    if (pick && pick.type !== type) store.setAutoSuggestion(pick.suggestion, pick.type);
  }

  /** What was chosen before counts no more, though its details may still be on their way. */
  private forgetPick(): void {
    this.picks.cancel();
    this.pick = null;
    this.pickFailure = null;
  }

  private moveMapTo(point: Point | null | undefined): void {
    if (point) this.ways.moveMapTo(point.coordinates[1], point.coordinates[0]);
  }

  private takeMapCenter(): void {
    const suggestion = store.getRegionSuggestion(this.currentType);
    if (suggestion) store.setAutoSuggestion(suggestion, this.currentType);
  }

  private async nameMapCenter(): Promise<void> {
    if (MapStore.isPanning) return store.setMapRegion(null);
    const isLatest = this.namings.begin();
    this.isNamingMapCenter = true;
    await store.setMapRegion(MapStore.mapRegion);
    if (isLatest()) runInAction(() => (this.isNamingMapCenter = false));
  }

  /** For a rider who confirms a place whose name could not be had. */
  private async nameMapCenterAgain(): Promise<AutoSuggestion | null> {
    const field = store.getSearchField();
    const isLatest = field.mapRegionCalls.begin();
    this.isNamingMapCenter = true;
    try {
      const suggestion = await AutoSuggestHelper.nameMapCenter(MapStore.mapRegion);
      if (!isLatest()) return null;
      field.setMapRegionSuggestion(suggestion);
      return suggestion;
    } catch (error) {
      if (isLatest()) handleActionError(error);
      return null;
    } finally {
      runInAction(() => (this.isNamingMapCenter = false));
    }
  }

  private close(): void {
    this.forgetPick();
    this.list.close();
    this.setIsShowingMap(false);
    store.setStopsHidden(true);
    store.setValidAreaList(null);
  }
}

const texts = st.screens.search;

/** Where the rider goes on: at what is wrong, else at what is missing. */
function getSelectedField(
  errors: LocationFieldErrors | null,
  origin: AutoSuggestion | null,
): SearchFieldType {
  if (errors?.origin) return Origin;
  return errors?.destination || origin ? Destination : Origin;
}
