import { runInAction } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { OrgLoginData } from '@/app/signin/OrgLoginData';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { handleSignInError } from './handleSignInError';

/** Returns to an organisation with a kept login. False when it failed, which the rider was told. */
export async function resumeSignIn(
  { apiHost }: LinkedOrganization,
  { organizationId, userOrgToken }: OrgLoginData,
): Promise<boolean> {
  const { regionalHost } = AuthenticatorHelper;
  AuthenticatorHelper.setRegionalHost(apiHost);
  AuthenticatorHelper.setUserOrgToken(userOrgToken);
  try {
    await AuthenticatorHelper.fetchUserData();
    await AuthenticatorHelper.fetchOrganizationData(organizationId);
    return true;
  } catch (error) {
    // Told first: a refusal counts only while its token is the current one.
    handleSignInError(error);
    runInAction(() => {
      AuthenticatorHelper.clear();
      AuthenticatorHelper.regionalHost = regionalHost;
    });
    return false;
  }
}
