import type { DevicePosition, LocationPermission, LocationService } from './locationService.types';

const getPermission = async (): Promise<LocationPermission> => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return { granted: state === 'granted', canAskAgain: state !== 'denied' };
};

/** Beside a running watch Chromium gives nobody a position before the next one, unless it may be old. */
const OPTIONS = { enableHighAccuracy: true, maximumAge: Infinity };

export const locationService: LocationService = {
  getPermission,
  requestPermission: async () => {
    // A browser asks when the page wants a position. What comes of it, the permission tells.
    await readPosition().catch(() => {});
    return getPermission();
  },
  isSwitchedOn: async () => 'geolocation' in navigator,
  getPosition: () => readPosition(),
  watchPosition: async (onPosition) => {
    const id = navigator.geolocation.watchPosition(
      (position) => onPosition(toPlainPosition(position)),
      // Chromium may report an error between two positions; the watch goes on.
      () => {},
      OPTIONS,
    );
    return { remove: () => navigator.geolocation.clearWatch(id) };
  },
  openSettings: async () => {},
};

const readPosition = () =>
  new Promise<DevicePosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(toPlainPosition(position)),
      ({ message }) => reject(new Error(message)),
      OPTIONS,
    );
  });

/** The browser's own object can't be written to storage. */
const toPlainPosition = ({ coords, timestamp }: GeolocationPosition): DevicePosition => ({
  coords: {
    latitude: coords.latitude,
    longitude: coords.longitude,
    accuracy: coords.accuracy,
  },
  timestamp,
});
