import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { Pictures } from './pictures.types';

/** Both ways open a file chooser. A browser doesn't crop: the picture keeps its shape. */
export const pictures: Pictures = {
  requestCameraPermission: async () => true,
  requestLibraryPermission: async () => true,
  takePhoto: async () => (await launchCameraAsync({})).assets?.[0]?.uri,
  chooseFromLibrary: async () => (await launchImageLibraryAsync({})).assets?.[0]?.uri,
  toUploadFile: async (address, { name }) => {
    const content = await (await fetch(address)).blob();
    return new File([content], name, { type: content.type });
  },
};
