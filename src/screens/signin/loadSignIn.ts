import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/**
 * Loads the rider and the organisation that a new token opens. False when the sign-in ended
 * meanwhile, as when the rider went back and chose another organisation.
 */
export async function loadSignIn(organizationId: string): Promise<boolean> {
  const isCurrent = AuthenticatorHelper.beginSession();
  // At once: over a slow network the rider would feel each answer that waits for another.
  await Promise.all([
    AuthenticatorHelper.fetchUserData(),
    AuthenticatorHelper.fetchOrganizationData(organizationId),
  ]);
  return isCurrent();
}
