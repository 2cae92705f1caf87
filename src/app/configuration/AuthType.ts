export const AuthType = {
  STANDARD: 'standard',
  SSO: 'sso',
} as const;
export type AuthType = (typeof AuthType)[keyof typeof AuthType];
