/**
 * Kinds of caller; note that ApiKey is 'apikey', without a capital.
 */
export const AuthType = {
  User: 'user',
  ApiKey: 'apikey',
  Service: 'service',
  App: 'app',
} as const;
export type AuthType = (typeof AuthType)[keyof typeof AuthType];
