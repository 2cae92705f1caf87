import { setTimeout as wait } from 'node:timers/promises';
import { expoModule, type Facility } from './Engine';
import { asyncFunction, flag, maybe, NativeError, number, record } from './native';
import { askForPermission, askInFront, describePermission } from './permissions';

/** From here on, satellites are asked, too. */
const HIGH_ACCURACY = 4;

interface Options {
  accuracy: number;
  distanceInterval: number | null;
  mayShowUserSettingsDialog: boolean;
  timeInterval: number | null;
}

/** `expo-location`. */
export const location: Facility = (phone, engine) => {
  const options = record<Options>(
    {
      accuracy: number,
      distanceInterval: maybe(number),
      mayShowUserSettingsDialog: flag,
      timeInterval: maybe(number),
    },
    { accuracy: 3, mayShowUserSettingsDialog: true },
  );
  const getPermission = () => ({
    ...describePermission(phone.permissions.location),
    android: { accuracy: phone.permissions.location === 'granted' ? 'fine' : 'none' },
  });
  const refuseUnpermitted = () => {
    if (phone.permissions.location === 'granted') return;
    throw new NativeError('ERR_LOCATION_UNAUTHORIZED', 'Not authorized to use location services');
  };
  /** Google asks riders to switch on what finds them without satellites. */
  const seekLocationAccuracy = async ({ mayShowUserSettingsDialog }: Options) => {
    if (phone.hasLocationAccuracy || !mayShowUserSettingsDialog) return;
    const question = 'For a better experience, your device will need to use Location Accuracy';
    const answer = await askInFront(phone, question, ['Turn on', 'No thanks']);
    phone.hasLocationAccuracy = answer === 'Turn on';
    if (phone.hasLocationAccuracy) return;
    throw new NativeError('ERR_LOCATION_SETTINGS_UNSATISFIED', 'Unsatisfied device settings');
  };
  const find = async ({ accuracy }: Options) => {
    await wait(phone.seekingMs);
    const { position } = phone;
    if (!position || (!phone.hasLocationAccuracy && accuracy < HIGH_ACCURACY)) return null;
    return {
      coords: { ...position, altitude: 0, altitudeAccuracy: 1, heading: 0, speed: 0 },
      timestamp: Date.now(),
      mocked: false,
    };
  };

  const ExpoLocation = expoModule({
    getForegroundPermissionsAsync: asyncFunction([], getPermission),
    requestForegroundPermissionsAsync: asyncFunction([], async () => {
      await askForPermission(phone, 'location');
      return getPermission();
    }),
    hasServicesEnabledAsync: asyncFunction([], () => true),
    getProviderStatusAsync: asyncFunction([], () => ({
      backgroundModeEnabled: true,
      gpsAvailable: true,
      networkAvailable: phone.hasLocationAccuracy,
      locationServicesEnabled: true,
      passiveAvailable: true,
    })),
    getCurrentPositionAsync: asyncFunction([options], async (wanted) => {
      refuseUnpermitted();
      await seekLocationAccuracy(wanted);
      const found = await find(wanted);
      if (found) return found;
      throw new NativeError('ERR_CURRENT_LOCATION_IS_UNAVAILABLE', 'No current location');
    }),
    watchPositionImplAsync: asyncFunction([number, options], async (watchId, wanted) => {
      refuseUnpermitted();
      await seekLocationAccuracy(wanted);
      // It rests while another app is in front, and begins anew when the rider comes back.
      phone.onReturn = async () => {
        const found = await find(wanted);
        if (!found || phone.otherApp) return;
        engine.emitFrom(ExpoLocation, 'Expo.locationChanged', { watchId, location: found });
      };
      void phone.onReturn();
    }),
    removeWatchAsync: asyncFunction([number], refuseUnpermitted),
  });
  return { ExpoLocation };
};
