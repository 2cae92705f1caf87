/** The platform's answer, kept whole. */
export interface LocationPermission {
  granted: boolean;
  /** False: the system dialog won't show again, only the phone's settings help. */
  canAskAgain: boolean;
  /** On phones. "coarse": to within some kilometres alone. */
  android?: { accuracy: 'fine' | 'coarse' | 'none' };
}

export interface DevicePosition {
  coords: {
    /** Degrees. */
    latitude: number;
    longitude: number;
    /** Radius in metres. */
    accuracy: number | null;
  };
  /** Milliseconds. */
  timestamp: number;
}

export interface PositionWatch {
  remove(): void;
}

export interface LocationService {
  /** Reads the foreground permission without asking the rider. */
  getPermission(): Promise<LocationPermission>;
  /** Asks the rider through the system dialog. */
  requestPermission(): Promise<LocationPermission>;
  /** Whether the phone's location is switched on at all. */
  isSwitchedOn(): Promise<boolean>;
  getPosition(): Promise<DevicePosition>;
  /** Reports every position, as exactly as the phone can tell it. */
  watchPosition(onPosition: (position: DevicePosition) => void): Promise<PositionWatch>;
  /** Opens the app's page of the system settings, on iOS. */
  openSettings(): Promise<void>;
}
