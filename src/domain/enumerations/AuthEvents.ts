/**
 * Names the request and success events of an authentication exchange.
 */
export const AuthEvents = {
  AuthenticationRequest: 'authenticationRequest',
  AuthenticationSuccess: 'authenticationSuccess',
} as const;
export type AuthEvents = (typeof AuthEvents)[keyof typeof AuthEvents];
