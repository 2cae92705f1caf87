import { makeAutoObservable, observableRef, observableStruct } from 'mobx';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { Constants } from '@/app/configuration/Constants';
import { handleError } from '@/app/errors/handleError';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestCall } from '@/app/LatestCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isFlag, isNumber, recordWith, valueOf } from '@/app/persistence/storedFields';
import { st } from '@/app/texts/st';
import { locationService } from '@/device/locationService';
import type {
  DevicePosition,
  LocationPermission,
  PositionWatch,
} from '@/device/locationService.types';
import { OS } from '@/device/os';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { OsType } from '@/domain/enumerations/OsType';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Point } from '@/domain/records/Geometry';

const CHECK_INTERVAL_MS = 5000;

/** Where the rider is, as far as they let the app know. */
export class LocationStoreClass implements PersistedStore {
  readonly name = 'LocationStore';
  readonly storedFields = {
    currentLocation: valueOf(
      recordWith({ coords: recordWith({ latitude: isNumber, longitude: isNumber }) }),
    ),
    locationPermissionResult: valueOf(recordWith({ granted: isFlag })),
  };

  currentLocation: DevicePosition | null = null;
  /** `granted` only while the phone's location is switched on, too. */
  locationPermissionResult: LocationPermission | null = null;

  watchPromise: PositionWatch | null = null;
  locationTimer: ReturnType<typeof setTimeout> | null = null;
  /** Reads that are on their way when everything stops must leave nothing behind. */
  private readonly calls = new LatestCall();

  constructor() {
    makeAutoObservable(
      this,
      {
        watchPromise: false,
        currentLocation: observableRef,
        locationPermissionResult: observableStruct,
      },
      { autoBind: true },
    );
  }

  isGranted(): boolean {
    return this.locationPermissionResult?.granted ?? false;
  }

  async permissionsDenied(): Promise<boolean> {
    await this.getLocationPermission();
    return !this.isGranted();
  }

  getCurrentLocationWithPermission(): DevicePosition | null {
    return this.isGranted() ? this.currentLocation : null;
  }

  getCurrentLocationPointWithPermission(): Point | null {
    const position = this.getCurrentLocationWithPermission();
    return position && buildPoint(position.coords.longitude, position.coords.latitude);
  }

  getLocationPermission(): Promise<void> {
    return this.readPermission(locationService.getPermission);
  }

  requestLocationPermission(): Promise<void> {
    return this.readPermission(locationService.requestPermission);
  }

  async requestPermissionAndLocation(): Promise<void> {
    await this.getLocationPermission();
    await this.getCurrentLocation();
  }

  /** Reads the position once, and keeps it current from then on. */
  async getCurrentLocation(): Promise<void> {
    if (this.watchPromise || !this.isGranted()) return;

    const isWanted = this.calls.join();
    try {
      await this.getLocation();
      if (isWanted()) await this.startWatchPosition();
    } catch (error) {
      handleError({ error });
    }
  }

  async getLocation(): Promise<void> {
    const isWanted = this.calls.join();
    const position = await locationService.getPosition();
    if (isWanted()) this.setCurrentLocation(position);
  }

  async startWatchPosition(): Promise<void> {
    const isWanted = this.calls.join();
    const watch = await locationService.watchPosition((position) => {
      if (isWanted()) this.setCurrentLocation(position);
    });
    if (isWanted() && !this.watchPromise) this.watchPromise = watch;
    else watch.remove();
  }

  setCurrentLocation(position: DevicePosition | null): void {
    // A phone that lies still reports the same place again and again.
    if (position && isSameAnswer(position.coords, this.currentLocation?.coords)) return;
    this.currentLocation = position;
  }

  /** Checks the permission every few seconds from now on; the first time it is there, the position too. */
  async startLocationAndPermissionWatch(): Promise<void> {
    const isWanted = this.calls.join();
    await this.requestPermissionAndLocation().catch(handleSilently);
    if (isWanted()) await this.recursiveLocationTimer();
  }

  async recursiveLocationTimer(): Promise<void> {
    if (this.locationTimer) clearTimeout(this.locationTimer);
    this.locationTimer = setTimeout(this.startLocationAndPermissionWatch, CHECK_INTERVAL_MS);
  }

  stopTimers(): void {
    this.calls.cancel();
    if (this.locationTimer) clearTimeout(this.locationTimer);
    this.locationTimer = null;
    this.watchPromise?.remove();
    this.watchPromise = null;
  }

  /** For a rider who wants to use a position that the app may not know. */
  async noLocationPermissionAlert(): Promise<void> {
    const isSwitchedOn = await locationService.isSwitchedOn();
    if (isSwitchedOn && this.locationPermissionResult?.canAskAgain) {
      if (!this.isGranted()) await this.requestLocationPermission();
      return;
    }

    const texts = st.screens.permissions;
    const openSettings = { text: texts.openSettings(), onPress: this.tryToDirectToSettings };
    const cancel = { text: st.common.buttonCancel(), style: AlertButtonStyle.Cancel };
    AlertHelper.alert(
      texts.alertTitle(),
      texts.featurePermissionMessage({ appName: Constants.APP_NAME }),
      OS === OsType.iOS ? [openSettings, cancel] : [{ text: st.common.alertOk() }],
    );
  }

  async tryToDirectToSettings(): Promise<void> {
    if (OS === OsType.iOS) await locationService.openSettings();
  }

  getLocationPoint(): Promise<DevicePosition> {
    return locationService.getPosition();
  }

  clear(): void {
    this.stopTimers();
    this.locationPermissionResult = null;
    this.currentLocation = null;
  }

  private async readPermission(read: () => Promise<LocationPermission>): Promise<void> {
    const isWanted = this.calls.join();
    const permission = await read();
    const isSwitchedOn = await locationService.isSwitchedOn();
    if (isWanted()) this.setPermission(permission, isSwitchedOn);
  }

  private setPermission(permission: LocationPermission, isSwitchedOn: boolean): void {
    this.locationPermissionResult = { ...permission, granted: permission.granted && isSwitchedOn };
  }
}

export const LocationStore = new LocationStoreClass();
