import { NotificationsHelper } from '@/app/push/NotificationsHelper';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { whenHomeIsFree } from '@/app/navigation/whenHomeIsFree';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { AppVersionHelper } from '@/screens/signin/AppVersionHelper';
import type { SetProfileParams } from '@/screens/profile/SetProfileForm';
import { hasMissingRiderRequiredCustomFields } from './hasMissingRiderRequiredCustomFields';

/**
 * Asks for an update that is due, registers the phone for messages, and leads a rider whose profile
 * lacks something to it. Fails at the first step that does. The rest can wait for the next start,
 * but for the name: home offers nothing to a rider without one.
 */
export async function homeRootViewOnMount(
  openProfile: (params: SetProfileParams) => void,
  onDone: () => void,
): Promise<void> {
  const isCurrent = AuthenticatorHelper.beginSession();
  const isNameless = () => !AuthenticatorHelper.isFullUser(AuthenticatorHelper.user);
  const isSignedIn = () =>
    isCurrent() && !!AuthenticatorHelper.organization && !!AuthenticatorHelper.user;

  try {
    await AppVersionHelper.checkIsAppOutdated();
    if (AuthenticatorHelper.userOrgToken) {
      await NotificationsHelper.requestPushAndUpdateDeviceInfo();
    }
  } finally {
    if (isSignedIn() && isNameless()) openProfile({ isOnboarding: true, onDone });
  }
  if (!isSignedIn() || isNameless() || !(await hasMissingRiderRequiredCustomFields())) return;

  const { metadata } = AuthenticatorHelper.getRider();
  whenHomeIsFree(() => {
    // Whoever has filled in the profile while this waited has been asked for everything there.
    if (isCurrent() && isSameAnswer(AuthenticatorHelper.rider?.metadata, metadata)) {
      openProfile({ isOnboarding: true, displayErrors: true });
    }
  });
}
