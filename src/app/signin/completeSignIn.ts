import { AuthenticatorHelper } from './AuthenticatorHelper';
import { parseJwt } from './parseJwt';

/**
 * Fetches what is missing of a sign-in that was complete before, as when a part of it couldn't be
 * read back from the device.
 */
export async function completeSignIn(): Promise<void> {
  const { userOrgToken, organization, user, rider } = AuthenticatorHelper;
  // Without either record the sign-in never came to its end.
  if (!userOrgToken || (!organization && !user && !rider)) return;
  if (organization && user && rider && AuthenticatorHelper.regionalHost) return;

  const id = organization?.id ?? readOrganizationId(userOrgToken);
  const linked = AuthenticatorHelper.globalApp?.linkedOrganizations.find((each) => each.id === id);
  // Nobody else knows the host.
  if (!linked) return;

  AuthenticatorHelper.setRegionalHost(linked.apiHost);
  if (!organization) await AuthenticatorHelper.fetchOrganizationData(linked.id);
  if (!user || !rider) await AuthenticatorHelper.fetchUserData();
}

function readOrganizationId(token: string): unknown {
  try {
    return parseJwt(token).organizationId;
  } catch {
    return undefined;
  }
}
