import logo from '@brand/logo.png';

export class WhitelabelHelper {
  static getLogoSource() {
    return logo;
  }
}
