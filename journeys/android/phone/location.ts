import { expoModule, type Facility } from './Engine';
import { asyncFunction, number, object } from './native';

const granted = {
  granted: true,
  status: 'granted',
  canAskAgain: true,
  expires: 'never',
  android: { accuracy: 'fine' },
};
const position = {
  coords: {
    latitude: 49.2827,
    longitude: -123.1207,
    accuracy: 5,
    altitude: 0,
    altitudeAccuracy: 1,
    heading: 0,
    speed: 0,
  },
  timestamp: Date.now(),
  mocked: false,
};

/** `expo-location`. */
export const location: Facility = () => ({
  ExpoLocation: expoModule({
    getForegroundPermissionsAsync: asyncFunction([], () => granted),
    requestForegroundPermissionsAsync: asyncFunction([], () => granted),
    hasServicesEnabledAsync: asyncFunction([], () => true),
    getProviderStatusAsync: asyncFunction([], () => ({
      networkAvailable: true,
      gpsAvailable: true,
    })),
    getCurrentPositionAsync: asyncFunction([object], () => position),
    watchPositionImplAsync: asyncFunction([number, object], () => {}),
    removeWatchAsync: asyncFunction([number], () => {}),
  }),
});
