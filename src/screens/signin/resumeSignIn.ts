/*
 * Switches the session to the organisation's API host with its kept token and then loads the
 * sign-in. If loading throws while this session is still the current one, the session state is
 * cleared, the earlier host is put back and the rider is told.
 */
import { runInAction } from 'mobx';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { readFailure } from '@/app/errors/readFailure';
import { showFailure } from '@/app/errors/showFailure';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { OrgLoginData } from '@/app/signin/OrgLoginData';
import { setSession } from '@/app/signin/setSession';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { handleActionError } from '@/app/errors/handleActionError';
import { loadSignIn } from './loadSignIn';

/** Returns to an organisation with a kept login. False when it failed, which the rider was told. */
export async function resumeSignIn(
  { apiHost }: LinkedOrganization,
  { organizationId, userOrgToken }: OrgLoginData,
): Promise<boolean> {
  // Read before setSession is handed another host. The catch block needs the earlier value.
  const { regionalHost } = AuthenticatorHelper;
  setSession({ regionalHost: apiHost, userOrgToken });
  const isCurrent = AuthenticatorHelper.beginSession();
  try {
    return await loadSignIn(organizationId);
  } catch (error) {
    // A session that is no longer current leaves the shared state alone: its late failure clears
    // nothing and shows no alert.
    if (!isCurrent()) return false;

    // The refusal concerns this organisation alone. The logins of others stay.
    const isRefused = isSignInRefused(readFailure(error));
    if (isRefused) AuthenticatorHelper.removeCurrentOrgLoginData();
    // In one action, so that observers never see the state between the two steps. The host comes
    // after clear(), so that the clearing can't undo it.
    runInAction(() => {
      AuthenticatorHelper.clear();
      AuthenticatorHelper.regionalHost = regionalHost;
    });
    const texts = st.helpers.errorHelpers;
    if (isRefused) showFailure(texts.authAlertTitle(), texts.authAlertContent());
    else handleActionError(error);
    return false;
  }
}
