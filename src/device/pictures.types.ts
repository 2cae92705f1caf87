import type { UploadFile } from './UploadFile';

export interface Pictures {
  requestCameraPermission(): Promise<boolean>;
  requestLibraryPermission(): Promise<boolean>;
  /** The address of a square picture; nothing when the rider takes none. */
  takePhoto(): Promise<string | undefined>;
  /** The address of a square picture; nothing when the rider chooses none. */
  chooseFromLibrary(): Promise<string | undefined>;
  /** Makes a picture ready to send. */
  toUploadFile(address: string, file: { name: string; type: string }): Promise<UploadFile>;
}
