import { Images } from '@/ui/pictures/Images';

export class WhitelabelHelper {
  /** The build's brand logo. */
  static getLogoSource() {
    return Images.loginLogo;
  }
}
