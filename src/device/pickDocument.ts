import { getDocumentAsync } from 'expo-document-picker';
import type { UploadFile } from './UploadFile';

export interface PickedDocument {
  file: UploadFile;
  /** Missing when the phone doesn't know it. */
  mimeType?: string;
}

/** Opens the phone's document picker. Gives nothing when the rider leaves it. */
export async function pickDocument(mimeTypes: string[]): Promise<PickedDocument | undefined> {
  const { assets } = await getDocumentAsync({
    type: mimeTypes,
    copyToCacheDirectory: true,
    base64: false,
  });
  const document = assets?.[0];
  if (!document?.uri) return undefined;

  const { uri, name, mimeType, file } = document;
  // Only a browser has a file of its own.
  return { file: file ?? { uri, name, type: mimeType ?? '' }, mimeType };
}
