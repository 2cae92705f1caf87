import { Constants } from '@/app/configuration/Constants';
import { crashReporter } from '@/device/crashReporter';
import { deviceFacts } from '@/device/deviceFacts';
import { OS } from '@/device/os';
import type { Organization } from '@/domain/records/Organization';
import { readFailure } from './readFailure';

/** Crash reporting: silent in a build without an address for its reports. */
export class Sentry {
  static init(): void {
    if (!Constants.SENTRY_DSN) return;
    crashReporter.start({
      dsn: Constants.SENTRY_DSN,
      release: Constants.APP_VERSION,
      // How HTTP clients put that no answer came.
      ignoreErrors: ['Network Error', 'Network request failed', 'network is offline'],
    });
    Sentry.sentryAddEnvironmentTags();
  }

  static sentrySetUser(userId: string, { id, name }: Pick<Organization, 'id' | 'name'>): void {
    crashReporter.setUser({ id: userId, extra: { organizationId: id, organizationName: name } });
  }

  static clearUser(): void {
    crashReporter.setUser(null);
  }

  static setTags(tags: Record<string, string>): void {
    crashReporter.setTags(tags);
  }

  static captureMessage(message: string): void {
    Sentry.sentryAddEnvironmentTags();
    crashReporter.captureMessage(message);
  }

  static captureException(error: unknown): void {
    Sentry.sentryAddEnvironmentTags();
    crashReporter.captureException(error);
  }

  /** A failure is cut down to its status, name and message. */
  static setExtra(key: string, value: unknown): void {
    const { status, name, message } = readFailure(value);
    crashReporter.setExtra(key, value instanceof Error ? { status, name, message } : value);
  }

  static sentryAddEnvironmentTags(): void {
    Sentry.setTags({
      os: `${OS} ${deviceFacts.osVersion}`,
      nativeVersion: Constants.NATIVE_APP_VERSION,
      otaVersion: Constants.APP_VERSION,
      buildVersion: Constants.NATIVE_BUILD_VERSION,
      appName: Constants.APP_NAME,
      mobileAppId: Constants.APP_ID,
    });
  }
}
