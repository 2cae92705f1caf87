import type { Organization } from '@/domain/records/Organization';

/** Crash reporting: silent until a service is set. */
export class Sentry {
  static sentrySetUser(_userId: string, _organization: Organization): void {}
}
