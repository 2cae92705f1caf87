import { ImagePickerHelper } from './ImagePickerHelper';

/** Each gives the address of a picture on the phone, or nothing. */
export class SetProfileHelper {
  static async pickImageFromLib(): Promise<string | undefined> {
    return (await ImagePickerHelper.pickMediaLibrary())?.uri;
  }

  static async pickCamera(): Promise<string | undefined> {
    return (await ImagePickerHelper.pickCamera())?.uri;
  }
}
