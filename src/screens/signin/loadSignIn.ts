import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/**
 * Loads the rider and the organisation that a new token opens. False when the sign-in ended
 * meanwhile, as when the rider went back and chose another organisation.
 */
export async function loadSignIn(organizationId: string): Promise<boolean> {
  const isCurrent = AuthenticatorHelper.beginSession();
  await AuthenticatorHelper.fetchUserData();
  if (isCurrent()) await AuthenticatorHelper.fetchOrganizationData(organizationId);
  return isCurrent();
}
