import { makeAutoObservable } from 'mobx';
import { Dimensions } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { LocationStore } from '@/app/location/LocationStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { MapCoordinate } from '@/device/map/MapView.types';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { CameraMode } from './CameraMode';
import { geoJsonToCoords } from './coordinates';
import type { MapRef } from './MapRef';
import { MapStore } from './MapStore';
import { isNativeMapRef } from './regions';
import { RequestPolylineStore } from './RequestPolylineStore';

const CLOSE_ZOOM = 16;
const CENTER_DURATION_MS = 250;
const SPACE_ABOVE = 120;
const LEAST_ROUTE_HEIGHT = 120;

/** Where the shared map looks while the rider follows a ride. */
export class ActiveRequestCameraStoreClass {
  cameraMode: CameraMode = CameraMode.Idle;
  /** The height that the closed sheet takes of the map. */
  coveredBelow = 0;

  constructor() {
    makeAutoObservable(this);
  }

  /** With a map, the animation under way ends when the camera becomes idle. */
  setCameraMode(mode: CameraMode, mapRef?: MapRef): void {
    if (mapRef?.current && this.cameraMode !== CameraMode.Idle && mode === CameraMode.Idle) {
      void MapStore.cancelActiveAnimation(mapRef);
    }
    this.cameraMode = mode;
  }

  setCoveredBelow(height: number): void {
    this.coveredBelow = height;
  }

  /** The part of the way that matters now. */
  getActivePolylineSegment(): MapCoordinate[] | null {
    const { isVehicleInRouteToPickup, vehicleRouteToPickup, vehicleRouteToDropoff } =
      RequestPolylineStore;
    if (isVehicleInRouteToPickup) {
      const walk = RequestPolylineStore.walkToPickupLocation?.walkingPolyline ?? null;
      return vehicleRouteToPickup?.length ? [...vehicleRouteToPickup, ...(walk ?? [])] : walk;
    }
    if (vehicleRouteToDropoff) return vehicleRouteToDropoff;

    const walk = RequestPolylineStore.walkToDestination;
    return walk?.walkingDuration ? walk.walkingPolyline : null;
  }

  async animateCameraToLocation(
    mapRef: MapRef,
    latitude: number,
    longitude: number,
  ): Promise<void> {
    const map = mapRef.current;
    if (!isNativeMapRef(map)) return;
    const camera = await map.getCamera();
    if (mapRef.current !== map) return;
    map.animateCamera(
      { ...camera, zoom: CLOSE_ZOOM, center: { latitude, longitude } },
      { duration: CENTER_DURATION_MS, coveredBelow: this.coveredBelow },
    );
  }

  async fitCameraToPolyline(
    mapRef: MapRef | null,
    coordinates: MapCoordinate[] | null,
  ): Promise<void> {
    if (!AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableDodudEruDriverPolyline)) return;

    // The end of the running animation would otherwise end the new one.
    await MapStore.cancelActiveAnimation(mapRef);
    if (!coordinates || !mapRef) return;
    MapStore.fitMapToCoordinates(mapRef, coordinates, {
      edgePadding: { top: SPACE_ABOVE, right: 24, bottom: this.measureSpaceBelow(), left: 24 },
      animated: true,
    });
  }

  /** The sheet with the buttons on its edge, where these leave enough of the map. */
  private measureSpaceBelow(): number {
    const { height } = Dimensions.get('window');
    const sheet = Math.max(height / 4, this.coveredBelow);
    return Math.max(sheet + 24, Math.min(sheet + 100, height - SPACE_ABOVE - LEAST_ROUTE_HEIGHT));
  }

  /** To the vehicle that carries the rider, else to the rider, above what covers the map. */
  centerOnCurrentLocation(mapRef: MapRef, status: RequestStatus | null | undefined): void {
    const vehicle = RequestPolylineStore.lastVehicleLocation?.location;
    const position = LocationStore.getCurrentLocationWithPermission()?.coords;
    const place =
      status === RequestStatus.InProgress && vehicle ? geoJsonToCoords(vehicle) : position;
    if (place) void this.animateCameraToLocation(mapRef, place.latitude, place.longitude);
  }
}

export const ActiveRequestCameraStore = new ActiveRequestCameraStoreClass();
RequestPolylineStore.camera = ActiveRequestCameraStore;
