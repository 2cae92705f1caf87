import { expoModule, type Facility } from './Engine';

/** `expo-image-picker` and `expo-document-picker`. */
export const files: Facility = () => ({
  ExpoDocumentPicker: expoModule({}),
  ExponentImagePicker: expoModule({}),
});
