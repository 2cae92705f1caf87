/**
 * Distinct keys for steps of signing in, typed as literals.
 */
export const AuthenticatorLoadingKeys = {
  SelectOrganization: 'selectOrganization',
  LoginWithPhone: 'loginWithPhone',
  SetProfile: 'setProfile',
} as const;
