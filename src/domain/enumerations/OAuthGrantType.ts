/**
 * Ways to obtain an OAuth token: exchange an authorization code, or use a refresh token.
 */
export const OAuthGrantType = {
  AuthorizationCode: 'authorization_code',
  RefreshToken: 'refresh_token',
} as const;
export type OAuthGrantType = (typeof OAuthGrantType)[keyof typeof OAuthGrantType];
