import { Constants } from '@/app/configuration/Constants';
import { MAKER } from '@/domain/constants/MAKER';

export const RecaptchaConstants = {
  SITE_KEY: Constants.RECAPTCHA_SITE_KEY ?? '',
  /** The origin for which the key is registered. */
  BASE_URL: MAKER.webSite,
} as const;
