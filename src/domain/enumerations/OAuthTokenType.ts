/**
 * Type of an OAuth token; whoever holds a bearer token can use it.
 */
export const OAuthTokenType = {
  Bearer: 'bearer',
} as const;
export type OAuthTokenType = (typeof OAuthTokenType)[keyof typeof OAuthTokenType];
