import { makeAutoObservable, observableRef, observableStruct, when } from 'mobx';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { Constants } from '@/app/configuration/Constants';
import { handleError } from '@/app/errors/handleError';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestCall } from '@/app/LatestCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isFlag, isNumber, recordWith, valueOf } from '@/app/persistence/storedFields';
import { st } from '@/app/texts/st';
import { onReturn } from '@/device/appState';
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
/** So long a rider waits for their position before they say themselves where to start. */
const PATIENCE_MS = 3000;
/** Whoever is away from the app no longer than this is still where they were. */
const SHORT_ABSENCE_MS = 60_000;
/** Riders may allow no more than a rough position, and nobody can be picked up there. */
const isRough = ({ coords }: DevicePosition): boolean => (coords.accuracy ?? 0) > 500;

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
  /** False while the position is that of an earlier stay in the app, or a rough one. */
  private isFound = false;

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
    onReturn(this.noteReturn);
  }

  isGranted(): boolean {
    return this.locationPermissionResult?.granted ?? false;
  }

  /** Whether the app may know only roughly where the rider is. */
  isCoarse(): boolean {
    return this.locationPermissionResult?.android?.accuracy === 'coarse';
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

  /** Where a trip may start. Null until the phone has found the rider. */
  getFoundPosition(): DevicePosition | null {
    return this.isFound ? this.getCurrentLocationWithPermission() : null;
  }

  /** The same, and gives the phone a moment to find them, if it may do so exactly enough. */
  async findPosition(): Promise<DevicePosition | null> {
    if (this.isGranted() && !this.isFound && !this.isCoarse()) {
      void this.getLocation().catch(handleSilently);
      await when(() => this.isFound, { timeout: PATIENCE_MS }).catch(() => {});
    }
    return this.getFoundPosition();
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
    // Meanwhile the watch may have found the rider more exactly, and may say no more while they stand still.
    if (isWanted() && !(this.isFound && isRough(position))) this.setCurrentLocation(position);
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
    this.isFound = !!position && !isRough(position);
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
    this.isFound = false;
  }

  private noteReturn(awayMs: number): void {
    if (awayMs > SHORT_ABSENCE_MS) this.isFound = false;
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
