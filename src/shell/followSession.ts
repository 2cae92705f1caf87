import { autorun } from 'mobx';
import { handleResetToLoginOnAuthError } from '@/app/errors/handleResetToLoginOnAuthError';
import { Sentry } from '@/app/errors/Sentry';
import { NotificationsHelper } from '@/app/push/NotificationsHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { SessionEnd } from '@/app/signin/SessionEnd';

/** Connects the sign-in with what has to know of a rider's coming and going. */
export function followSession(): void {
  SessionEnd.beforeSignOut = NotificationsHelper.archiveDevice;
  SessionEnd.afterRefusal = handleResetToLoginOnAuthError;
  autorun(nameRiderInReports);
}

/** Crash reports name the rider from the completed sign-in until its end. */
function nameRiderInReports(): void {
  const { user, organization, userOrgToken } = AuthenticatorHelper;
  if (user && organization && userOrgToken) Sentry.sentrySetUser(user.id, organization);
  else Sentry.clearUser();
}
