import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getProviderStatusAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Linking } from 'react-native';
import type { LocationService } from './locationService.types';

/**
 * Otherwise a phone with "Location Accuracy" switched off asks to switch it on, and asks again at every
 * check for a rider who doesn't want that.
 */
const QUIETLY = { mayShowUserSettingsDialog: false };
const EXACTLY = { ...QUIETLY, accuracy: Accuracy.High };

export const locationService: LocationService = {
  getPermission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  isSwitchedOn: hasServicesEnabledAsync,
  // Such a phone has satellites alone, which only an exact position asks for.
  getPosition: async () => {
    const { networkAvailable } = await getProviderStatusAsync();
    return getCurrentPositionAsync(networkAvailable ? QUIETLY : EXACTLY);
  },
  watchPosition: (onPosition) => watchPositionAsync(EXACTLY, onPosition),
  openSettings: () => Linking.openURL('app-settings:'),
};
