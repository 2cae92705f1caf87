import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import type { Pictures } from './pictures.types';

const SQUARE: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.5,
};

export const pictures: Pictures = {
  requestCameraPermission: async () => (await requestCameraPermissionsAsync()).granted,
  requestLibraryPermission: async () => (await requestMediaLibraryPermissionsAsync()).granted,
  takePhoto: async () => (await launchCameraAsync(SQUARE)).assets?.[0]?.uri,
  chooseFromLibrary: async () => (await launchImageLibraryAsync(SQUARE)).assets?.[0]?.uri,
  toUploadFile: async (uri, file) => ({ uri, path: uri, ...file }),
};
