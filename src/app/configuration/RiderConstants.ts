import brand from '@brand/brand.json';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { getManifestConfiguration, installedApplication } from '@/device/application';
import { version } from '../../../package.json';
import { AuthType } from './AuthType';
import type { BuildEnvironment } from './BuildEnvironment';

/** What differs between the agencies' builds. */
export interface BuildConfiguration {
  APP_NAME: string;
  MOBILE_APP_ID: string;
  /** An https origin: the host that knows the app. */
  API_HOST: string;
  SHOW_ALL_ORGANIZATIONS: boolean;
  AUTH_TYPE: AuthType;
  SSO_PROVIDER_NAME?: string | null;
  SSO_DOMAIN?: string | null;
  TRACK_MIXPANEL_EVENTS: boolean;
  APP_STORE_TITLE: string;
  PRIVACY_POLICY: string;
  BUILD_ENVIRONMENT: BuildEnvironment;
  /** Origin that takes usage events, and the project they count for. Without it none are sent. */
  MIXPANEL_HOST?: string;
  MIXPANEL_TOKEN?: string;
  /** Address that takes screen views. Without it none are sent. */
  SCREEN_VIEW_ADDRESS?: string;
  /** Where crashes are reported: an https address with the project's public key. Without it none are. */
  SENTRY_DSN?: string;
  /** Public key of the captcha that guards the phone codes. Without it none can be asked for. */
  RECAPTCHA_SITE_KEY?: string;
  /** The ride-hailing partner's origin, the app's name there, and the page of the rider's past trips. */
  LYFT_HOST?: string;
  LYFT_CLIENT_ID?: string;
  LYFT_RIDE_LINK?: string;
  /** The same page of the other partner. */
  UBER_DEEP_LINK?: string;
  /** The project under which the device asks for its push token. */
  eas: { projectId: string };
}

export interface AppConstants extends BuildConfiguration {
  /** Version of the running code, which an update over the air changes. */
  APP_VERSION: string;
  APP_ID: string;
  NATIVE_APP_VERSION: string;
  NATIVE_BUILD_VERSION: string;
}

const REQUIRED_KEYS = [
  'APP_NAME',
  'MOBILE_APP_ID',
  'API_HOST',
  'SHOW_ALL_ORGANIZATIONS',
  'AUTH_TYPE',
  'SSO_PROVIDER_NAME',
  'SSO_DOMAIN',
  'TRACK_MIXPANEL_EVENTS',
  'APP_STORE_TITLE',
  'PRIVACY_POLICY',
  'BUILD_ENVIRONMENT',
  'eas',
];
const SSO_KEYS = ['SSO_PROVIDER_NAME', 'SSO_DOMAIN'];

type Configuration = Record<string, unknown>;
type GlobalObject = { APP_CONFIG?: Configuration };
type ConstantsFacility = { getConfiguration: () => Configuration | undefined };

export class RiderConstants {
  readonly getConstants: AppConstants;

  constructor(
    globalObject: GlobalObject = globalThis as GlobalObject,
    constantsFacility: ConstantsFacility = { getConfiguration: getManifestConfiguration },
    private readonly compiledConfiguration: Configuration = brand.configuration,
  ) {
    this.getConstants = {
      APP_VERSION: version,
      APP_ID: installedApplication.id ?? '',
      NATIVE_APP_VERSION: installedApplication.version ?? '',
      NATIVE_BUILD_VERSION: installedApplication.build ?? '',
      // A missing key was told by an alert; the app runs on without it.
      ...(this.validateAndParseExtras(
        globalObject,
        constantsFacility,
      ) as unknown as BuildConfiguration),
    };
  }

  /** The page's record, else that of the running code's manifest, else the one built in. */
  validateAndParseExtras(
    globalObject: GlobalObject,
    constantsFacility: ConstantsFacility,
  ): Configuration {
    const configuration =
      globalObject.APP_CONFIG ?? constantsFacility.getConfiguration() ?? this.compiledConfiguration;

    const missing = findMissingKeys(configuration);
    if (missing.length > 0) {
      AlertHelper.alert(
        `App is not correctly configured. "${missing.join(',')}" keys are missing from configuration`,
      );
    }
    return configuration;
  }
}

function findMissingKeys(configuration: Configuration): string[] {
  const isStandard = configuration.AUTH_TYPE === AuthType.STANDARD;
  return REQUIRED_KEYS.filter(
    (key) => !(key in configuration) && !(isStandard && SSO_KEYS.includes(key)),
  );
}
