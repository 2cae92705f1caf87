/*
 * Trades test credentials for a session at the organization's own host, ends the session before
 * it, and loads the new user's data.
 */
import { getLoginApi } from '@/app/requests/getLoginApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { setSession } from '@/app/signin/setSession';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import type { TestCredentials } from './DeveloperReviewerLoginForm';

export async function signInAsReviewer(
  { id, apiHost }: LinkedOrganization,
  credentials: TestCredentials,
): Promise<void> {
  const { auth } = getLoginApi(apiHost);
  // Comes before the logout, so refused credentials throw here and leave the current session as it
  // is.
  const { userId, token } = await auth.testCredentialsLogin({ ...credentials, organizationId: id });
  // The menu opens for signed-in riders too: what was theirs goes first.
  await AuthenticatorHelper.logout();

  // The fetches below get no token, so the session has to be set first.
  setSession({ userOrgToken: token, userId, regionalHost: apiHost });
  await AuthenticatorHelper.fetchUserData();
  await AuthenticatorHelper.fetchOrganizationData(id);
}
