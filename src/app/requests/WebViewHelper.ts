import { openInAppBrowser } from '@/device/inAppBrowser';
import { OS } from '@/device/os';
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { OsType } from '@/domain/enumerations/OsType';
import { isWebAddress } from '@/domain/isWebAddress';

export class WebViewHelper {
  /** Opens a web page above the app. Whoever wrote the address, nothing but a web page opens. */
  static async handleLink({ uri }: { uri: string }): Promise<void> {
    if (isWebAddress(uri)) await openInAppBrowser(uri);
  }

  /** Marks the records that this app creates. */
  static getCreatedInterface(): CreatedInterface {
    return OS === OsType.Web ? CreatedInterface.RiderWeb : CreatedInterface.Rider;
  }
}
