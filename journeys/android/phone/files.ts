import { expoModule, type Facility } from './Engine';

/** A file as the rider knows it. */
export interface PhoneFile {
  /** As in "My pass.pdf". */
  name: string;
  /** As in "application/pdf". */
  type: string;
  content: Buffer;
}

/** `expo-image-picker` and `expo-document-picker`. */
export const files: Facility = () => ({
  ExpoDocumentPicker: expoModule({}),
  ExponentImagePicker: expoModule({}),
});
