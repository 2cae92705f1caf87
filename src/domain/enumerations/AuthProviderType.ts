/**
 * Whether someone signs in by phone or by e-mail.
 */
export const AuthProviderType = {
  Phone: 'phone',
  Email: 'email',
} as const;
export type AuthProviderType = (typeof AuthProviderType)[keyof typeof AuthProviderType];
