import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** Home with no login behind it. A new rider is asked for a name first. */
export function openSignedInApp(): void {
  if (AuthenticatorHelper.isFullUser(AuthenticatorHelper.user)) openHome();
  else {
    RootNavigation.navigationRef.navigate(ScreenName.GroupAccount, {
      screen: ScreenName.SetProfile,
      params: { isOnboarding: true },
    });
  }
}

export const openHome = (): void =>
  RootNavigation.navigationRef.reset({
    index: 0,
    routes: [{ name: ScreenName.RootHome, params: {} }],
  });
