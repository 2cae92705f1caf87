import { makeAutoObservable, observableStruct, toJS } from 'mobx';
import type { EdgePadding, FitOptions, MapCoordinate, MapRegion } from '@/device/map/MapView.types';
import { Vancouver } from '@/fixtures/Vancouver';
import { geoJsonToCoords } from './coordinates';
import type { MapRef } from './MapRef';
import { getLatitudeLongitudeDelta, isNativeMapRef } from './regions';

const INITIAL_REGION: MapRegion = {
  ...geoJsonToCoords(Vancouver.scienceCentre.location),
  ...getLatitudeLongitudeDelta(),
};
const NO_PADDING: EdgePadding = { top: 0, bottom: 0, left: 0, right: 0 };
const LATITUDE_DELTA = 0.02;

/** What is known of one map. A screen with a map of its own makes its own. */
export class MapStoreClass {
  readonly name = 'MapStore';

  /** Where the map last came to rest. */
  mapRegion = INITIAL_REGION;
  showUserLocation = true;
  /** While the map moves. */
  isPanning = false;
  disableMovement = false;
  mapPadding = NO_PADDING;
  /** Height shown around a single place. */
  latitudeDeltaValue = LATITUDE_DELTA;

  constructor() {
    makeAutoObservable(this, { mapRegion: observableStruct });
  }

  fitMapToCoordinates = (
    mapRef: MapRef | null | undefined,
    coordinates: readonly MapCoordinate[],
    options: FitOptions,
  ): void => {
    if (!isNativeMapRef(mapRef?.current) || coordinates.length === 0) return;
    mapRef.current.fitToCoordinates(toJS([...coordinates]), toJS(options));
  };

  fitMapToCoordinate = (
    mapRef: MapRef | null | undefined,
    latitude: number,
    longitude: number,
    duration?: number,
  ): void => {
    if (!isNativeMapRef(mapRef?.current)) return;
    const delta = this.latitudeDeltaValue;
    mapRef.current.animateToRegion(
      { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta },
      duration,
    );
  };

  /**
   * A new, very short animation ends the running one where it stands. One that was asked for while the
   * map told where that is, has already taken its place, and goes on.
   */
  cancelActiveAnimation = async (mapRef: MapRef | null | undefined): Promise<void> => {
    const map = mapRef?.current;
    if (!isNativeMapRef(map)) return;
    const { moveCount } = map;
    const camera = await map.getCamera();
    if (mapRef?.current !== map || map.moveCount !== moveCount) return;
    map.animateCamera(camera, { duration: 1 });
  };

  setMapPadding(padding: EdgePadding): void {
    this.mapPadding = padding;
  }

  setIsPanning(isPanning: boolean): void {
    this.isPanning = isPanning;
  }

  setMapRegion(region: MapRegion): void {
    this.mapRegion = region;
  }

  setShowUserLocation(showUserLocation: boolean): void {
    this.showUserLocation = showUserLocation;
  }

  resetMap(): void {
    this.resetMapPadding();
    this.latitudeDeltaValue = LATITUDE_DELTA;
    this.disableMovement = false;
  }

  resetMapPadding(): void {
    this.mapPadding = NO_PADDING;
  }

  clear(): void {
    this.mapRegion = INITIAL_REGION;
    this.resetMap();
  }
}

/** The map that the in-home screens share. */
export const MapStore = new MapStoreClass();
