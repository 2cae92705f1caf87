import { makeAutoObservable, observableRef } from 'mobx';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import type { FitOptions, MapCoordinate, MapRegion } from '@/device/map/MapView.types';
import type { Journey } from '@/domain/records/Journey';
import type { MapRef } from '@/map/MapRef';
import { MapStore } from '@/map/MapStore';
import type { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { HomeStores } from './HomeStores';

/** What the contents of the home hub share while it is mounted. */
export class HomeHub {
  readonly mapRef: MapRef = { current: null };

  /** Id of an estimate service or of a journey, or the ride-hailing partner's name. */
  selectedRideOptionId = '';
  /** Whether the rider has chosen a ride option for this trip. Stays when that one is offered no more. */
  hasRiderChosen = false;
  /** Where the shared map last came to rest. */
  lastRegion: MapRegion | null = null;
  areRideOptionsLoading = false;
  /** Where the rider has left the sheet with the ride options of this trip. */
  rideOptionsPosition: AccessibleBottomSheetPosition | null = null;

  constructor() {
    makeAutoObservable(this, { mapRef: false, lastRegion: observableRef }, { autoBind: true });
  }

  get selectedJourney(): Journey | null {
    return JourneyStore.getJourneyFromId(this.selectedRideOptionId);
  }

  setLastRegion(region: MapRegion): void {
    this.lastRegion = region;
  }

  setRideOptionsLoading(areLoading: boolean): void {
    this.areRideOptionsLoading = areLoading;
  }

  setRideOptionsPosition(position: AccessibleBottomSheetPosition): void {
    this.rideOptionsPosition = position;
  }

  setRideOption(id = ''): void {
    JourneyStore.setSelectedJourney(JourneyStore.getJourneyFromId(id));
    this.selectedRideOptionId = id;
  }

  chooseRideOption(id: string): void {
    this.setRideOption(id);
    this.hasRiderChosen = true;
  }

  forgetChoice(): void {
    this.hasRiderChosen = false;
  }

  clearRideOption(): void {
    this.setRideOption();
    this.forgetChoice();
    this.rideOptionsPosition = null;
  }

  clearEstimateServices(): void {
    HomeStores.estimateStore.clear();
    this.clearRideOption();
  }

  beginBooking(estimateInput: EstimateInput): void {
    HomeStores.estimateInputStore.setEstimateInput(estimateInput);
    this.clearEstimateServices();
  }

  fitMapToCoordinates(coordinates: MapCoordinate[], options: FitOptions): void {
    MapStore.fitMapToCoordinates(this.mapRef, coordinates, options);
  }

  fitMapToCoordinate(latitude: number, longitude: number): void {
    MapStore.fitMapToCoordinate(this.mapRef, latitude, longitude);
  }
}
