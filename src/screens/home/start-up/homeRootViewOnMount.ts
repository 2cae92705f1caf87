import { NotificationsHelper } from '@/app/push/NotificationsHelper';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { whenHomeIsFree } from '@/app/navigation/whenHomeIsFree';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { AppVersionHelper } from '@/screens/signin/AppVersionHelper';
import type { SetProfileParams } from '@/screens/profile/SetProfileForm';
import { hasMissingRiderRequiredCustomFields } from './hasMissingRiderRequiredCustomFields';

/**
 * Asks for an update that is due, registers the phone for messages, and leads a rider whose profile
 * lacks something to it. Fails at the first step that does; the rest can wait for the next start.
 */
export async function homeRootViewOnMount(
  openProfile: (params: SetProfileParams) => void,
  onDone: () => void,
): Promise<void> {
  const isCurrent = AuthenticatorHelper.beginSession();
  await AppVersionHelper.checkIsAppOutdated();
  if (AuthenticatorHelper.userOrgToken) await NotificationsHelper.requestPushAndUpdateDeviceInfo();

  const { organization, user } = AuthenticatorHelper;
  if (!organization || !user || !isCurrent()) return;

  if (!AuthenticatorHelper.isFullUser(user)) return openProfile({ isOnboarding: true, onDone });
  if (!(await hasMissingRiderRequiredCustomFields())) return;

  const { metadata } = user;
  whenHomeIsFree(() => {
    // Whoever has filled in the profile while this waited has been asked for everything there.
    if (isCurrent() && isSameAnswer(AuthenticatorHelper.rider?.metadata, metadata)) {
      openProfile({ isOnboarding: true, displayErrors: true });
    }
  });
}
