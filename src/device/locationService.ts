import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Linking } from 'react-native';
import type { LocationService } from './locationService.types';

export const locationService: LocationService = {
  getPermission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  isSwitchedOn: hasServicesEnabledAsync,
  getPosition: () => getCurrentPositionAsync(),
  watchPosition: (onPosition) => watchPositionAsync({ accuracy: Accuracy.High }, onPosition),
  openSettings: () => Linking.openURL('app-settings:'),
};
