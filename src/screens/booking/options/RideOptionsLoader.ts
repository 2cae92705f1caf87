import { compareShallow, reaction } from 'mobx';
import type { BookingRouteState } from '@/app/booking/BookingRouteState';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { takeOverRouteInput } from '@/app/booking/takeOverRouteInput';
import { handleSilently } from '@/app/errors/handleSilently';
import type { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { LatestCall } from '@/app/LatestCall';
import type { Fleet } from '@/domain/records/Fleet';
import type { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { keepOffersFresh } from '../keepOffersFresh';
import { isMultimodalEnabled } from '../RideOptionsHelpers';
import { judgeRideOption } from './judgeRideOption';
import { setDefaultRideOption } from './setDefaultRideOption';

/** What the ride options share with the map. */
export interface RideOptionsHub {
  /** Empty while nothing is chosen. */
  readonly selectedRideOptionId: string;
  readonly hasRiderChosen: boolean;
  readonly areRideOptionsLoading: boolean;
  /** Where the rider has left the sheet, once they have moved it. */
  readonly rideOptionsPosition: AccessibleBottomSheetPosition | null;
  /** What the app chooses for the rider. */
  setRideOption(id?: string): void;
  /** What the rider chooses. */
  chooseRideOption(id: string): void;
  /** From now on the app chooses again. */
  forgetChoice(): void;
  setRideOptionsLoading(areLoading: boolean): void;
  setRideOptionsPosition(position: AccessibleBottomSheetPosition): void;
}

export interface RideOptionsStores {
  estimateStore: EstimateStore;
  estimateInputStore: EstimateInputStore;
  userFleetAgreementStore: UserFleetAgreementStore;
}

/**
 * What the path was opened with counts once. Whoever comes back to it finds what they have chosen
 * since.
 */
const takenStates = new WeakSet<BookingRouteState>();

/** Looks for rides as long as the ride options show, anew whenever the rider changes the trip. */
export class RideOptionsLoader {
  private readonly passes = new LatestCall();
  /** What was chosen when the search began, until the platform says whether it is offered. */
  private openChoice: string | null = null;

  constructor(
    private readonly stores: RideOptionsStores,
    private readonly hub: RideOptionsHub,
    private readonly askForAgreements: (fleets: Map<string, Fleet>) => void,
  ) {}

  /** Returns what ends it. */
  open(state: BookingRouteState | null): () => void {
    const stopFollowing = this.followAgreements();
    if (state && !takenStates.has(state)) this.takeOver(state);

    const stopLoading = reaction(() => this.getReasons(), this.load, {
      equals: compareShallow,
      fireImmediately: true,
    });
    const stopAsking = this.watchFleets();
    const stopRefreshing = keepOffersFresh(this.refresh);
    return () => {
      stopRefreshing();
      stopAsking();
      stopLoading();
      stopFollowing();
      this.passes.cancel();
      this.hub.setRideOptionsLoading(false);
    };
  }

  /** One pass. Only the newest goes on to its end. */
  load = async (): Promise<void> => {
    const { estimateStore, estimateInputStore } = this.stores;
    const { estimateInput } = estimateInputStore;
    if (!estimateInput) return;

    const isWanted = this.passes.begin();
    this.openChoice = this.hub.selectedRideOptionId;
    this.hub.setRideOptionsLoading(true);
    try {
      await estimateStore.fetchEstimateServices(estimateInput);
      if (!isWanted()) return;
      await Promise.all([
        estimateStore.fetchEstimates(estimateInput),
        this.fetchJourneys(estimateInput),
      ]);
      if (isWanted()) this.chooseDefault();
    } catch (error) {
      handleSilently(error);
    } finally {
      if (isWanted()) this.hub.setRideOptionsLoading(false);
    }
  };

  /**
   * Prices and times change. What shows stays until the new answers are there. What the platform or the
   * partner couldn't tell before is asked for anew: a rider who comes out of a tunnel needn't press.
   */
  refresh = async (): Promise<void> => {
    const { estimateStore, estimateInputStore } = this.stores;
    const { estimateInput } = estimateInputStore;
    if (!estimateInput || this.hub.areRideOptionsLoading) return;

    const isWanted = this.passes.join();
    try {
      const { estimateServices, areLyftEstimatesUnknown } = estimateStore;
      // This asks the partner, too.
      if (!estimateServices) await estimateStore.getEstimateServices(estimateInput);
      if (!isWanted()) return;
      await Promise.all([
        estimateStore.fetchEstimates(estimateInput),
        estimateServices &&
          areLyftEstimatesUnknown &&
          estimateStore.getLyftEstimates(estimateInput, isWanted),
        JourneyStore.isSearchDue() && this.fetchJourneys(estimateInput),
      ]);
      if (isWanted()) this.chooseDefault();
    } catch (error) {
      handleSilently(error);
    }
  };

  private async fetchJourneys(input: EstimateInput): Promise<void> {
    if (!isMultimodalEnabled()) return;
    await JourneyStore.fetchJourneys(input, this.stores.estimateInputStore.estimateMetadataInput);
  }

  private takeOver(state: BookingRouteState): void {
    takenStates.add(state);
    const { estimateInputStore } = this.stores;
    const { estimateInput } = estimateInputStore;
    if (state.estimateInput && estimateInput) {
      estimateInputStore.setEstimateInput(takeOverRouteInput(estimateInput, state.estimateInput));
    }
    if (state.serviceId) this.hub.chooseRideOption(state.serviceId);
  }

  /** The ways to pay count by their kind alone: a service may refuse one. */
  private getReasons(): unknown[] {
    const input = this.stores.estimateInputStore.estimateInput;
    return [
      input === null,
      input?.riders,
      input?.accessibilityFeatures,
      input?.requestedPickupTs,
      input?.requestedDropoffTs,
      input?.paymentMethodTypeId,
    ];
  }

  /**
   * Each answer that the rider gives may bring other rides. The question drops those that were found and
   * reads the answers back: the search begins anew, also when they couldn't be read. To read what the
   * rider answered before changes nothing: the search that runs beside it goes on.
   */
  private followAgreements(): () => void {
    const { userFleetAgreementStore } = this.stores;
    const isReading = () => !!userFleetAgreementStore.loadingStore.isLoading();
    let stop: (() => void) | null = () => {};
    void userFleetAgreementStore.refreshStoreData().then(() => {
      if (stop) stop = reaction(isReading, (isStillReading) => !isStillReading && this.load());
    });
    return () => {
      stop?.();
      stop = null;
    };
  }

  /** Some fleets drive only those who have agreed to their terms. Riders are asked once a visit. */
  private watchFleets(): () => void {
    const { estimateStore, userFleetAgreementStore } = this.stores;
    let isAsked = false;
    return reaction(
      () =>
        userFleetAgreementStore.loadingStore.isLoading()
          ? null
          : userFleetAgreementStore.restrictedFleets(estimateStore.estimateServices),
      (fleets) => {
        if (isAsked || !fleets?.size) return;
        isAsked = true;
        this.askForAgreements(fleets);
      },
    );
  }

  /**
   * A changed trip, or a way back, begins with something chosen: what the rider chose or, if that isn't
   * offered any more, what the app does. Only what goes later leaves nothing chosen.
   */
  private chooseDefault(): void {
    const { estimateStore } = this.stores;
    const { selectedRideOptionId, setRideOption } = this.hub;
    const state = judgeRideOption(estimateStore, selectedRideOptionId);
    const isFirstWord = selectedRideOptionId === this.openChoice;
    if (isFirstWord && state === 'gone') this.hub.forgetChoice();
    if (!isFirstWord || state !== 'open') this.openChoice = null;
    setDefaultRideOption(
      estimateStore,
      setRideOption,
      selectedRideOptionId,
      this.hub.hasRiderChosen,
    );
  }
}
