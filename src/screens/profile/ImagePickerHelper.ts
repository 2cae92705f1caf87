import { AlertHelper } from '@/app/alerts/AlertHelper';
import { st } from '@/app/texts/st';
import { pictures } from '@/device/pictures';

/** Gets a square picture from the phone. Gives nothing when the rider takes none or refuses access. */
export class ImagePickerHelper {
  static pickCamera(): Promise<{ uri: string } | undefined> {
    return pick(pictures.requestCameraPermission, pictures.takePhoto);
  }

  static pickMediaLibrary(): Promise<{ uri: string } | undefined> {
    return pick(pictures.requestLibraryPermission, pictures.chooseFromLibrary);
  }
}

async function pick(
  requestPermission: () => Promise<boolean>,
  open: () => Promise<string | undefined>,
): Promise<{ uri: string } | undefined> {
  if (!(await requestPermission())) {
    AlertHelper.alert(st.screens.permissions.cameraAndPhotoAccess());
    return undefined;
  }
  const uri = await open();
  return uri ? { uri } : undefined;
}
