import { makeAutoObservable, observableRef } from 'mobx';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import { fetchAddress } from '@/app/booking/fetchAddress';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestCall } from '@/app/LatestCall';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { st } from '@/app/texts/st';
import type { MapRegion } from '@/device/map/MapView.types';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import type { Point } from '@/domain/records/Geometry';
import { MapStoreClass } from '@/map/MapStore';
import { getLatitudeLongitudeDelta } from '@/map/regions';
import { AutoSuggestHelper } from '../AutoSuggestHelper';
import { SetLocationStore } from '../set-location/SetLocationStore';

export const PIN_LATITUDE_DELTA = 0.0031;
/** In metres. Maps round where they rest. */
const UNMOVED = 2;

/** The pin at the centre of the map that confirms a pickup. It begins at the place that was chosen. */
export class PickupPin {
  readonly mapStore = new MapStoreClass();
  readonly setLocationStore = new SetLocationStore();
  /** From the first movement until the new place has its name. */
  isLoading = false;
  /** The chosen place's own. */
  private chosenAddress: string;

  private readonly moves = new LatestCall();

  constructor(
    private readonly input: EstimateRouteInput,
    readonly chosenPoint: Point,
  ) {
    this.chosenAddress = input.requestedPickupAddress ?? '';
    const [longitude, latitude] = chosenPoint.coordinates;
    this.mapStore.setMapRegion({
      latitude,
      longitude,
      ...getLatitudeLongitudeDelta(PIN_LATITUDE_DELTA),
    });
    makeAutoObservable<this, 'input'>(
      this,
      { input: observableRef, chosenPoint: observableRef },
      { autoBind: true },
    );
  }

  get point(): Point {
    const center = toPoint(this.mapStore.mapRegion);
    return isSamePlace(center, this.chosenPoint) ? this.chosenPoint : center;
  }

  get isMoved(): boolean {
    return this.point !== this.chosenPoint;
  }

  get addressName(): string {
    return this.isMoved ? (this.suggestion?.name ?? '') : this.chosenAddress;
  }

  /** Stands in for an address that is still on its way or can't be had. */
  get placeName(): string {
    const chosenName = this.isMoved ? null : this.input.requestedPickupLocationName;
    return chosenName || st.request.addressUnknown();
  }

  async findChosenAddress(): Promise<void> {
    if (this.chosenAddress) return;
    try {
      this.setChosenAddress(await fetchAddress(this.chosenPoint));
    } catch (error) {
      handleSilently(error);
    }
  }

  /**
   * Many times a second while the map moves. What the pin stood on before counts no more, nor does its
   * name that is still on its way. A map that only gets another size or zoom leaves the pin where it is.
   */
  handleMove(region: MapRegion): void {
    if (isSamePlace(toPoint(region), this.point)) return;
    this.moves.cancel();
    this.isLoading = true;
    void this.setLocationStore.setMapRegionSuggestion(null);
  }

  async handleRest(region: MapRegion): Promise<void> {
    const isLatest = this.moves.begin();
    this.mapStore.setMapRegion(region);
    if (!this.isNamed(this.point)) await this.setLocationStore.setMapRegionSuggestion(region);
    if (isLatest()) this.endLoading();
  }

  /**
   * The booking's input with the place under the pin. A name that could not be had is asked for once
   * more, and that may fail.
   */
  async confirm(): Promise<EstimateRouteInput> {
    if (!this.isMoved) {
      const requestedPickupAddress = this.chosenAddress || (await fetchAddress(this.chosenPoint));
      return { ...this.input, requestedPickupAddress };
    }

    const { point } = this;
    const { name } =
      this.suggestion ?? (await AutoSuggestHelper.nameMapCenter(this.mapStore.mapRegion)) ?? {};
    return {
      ...this.input,
      requestedPickupLocation: point,
      requestedPickupAddress: name,
      requestedPickupLocationName: name,
      pickupPlaceId: undefined,
    };
  }

  private get suggestion(): AutoSuggestion | null {
    return this.setLocationStore.autoSuggestion.mapRegionSuggestion;
  }

  private isNamed(point: Point): boolean {
    const named = this.suggestion?.location;
    return isSamePlace(point, this.chosenPoint) || (!!named && isSamePlace(point, named));
  }

  private setChosenAddress(address: string): void {
    this.chosenAddress = address;
  }

  private endLoading(): void {
    this.isLoading = false;
  }
}

const isSamePlace = (one: Point, other: Point) => Geography.arePointsEqual(one, other, UNMOVED);
const toPoint = ({ latitude, longitude }: MapRegion): Point => buildPoint(longitude, latitude);
