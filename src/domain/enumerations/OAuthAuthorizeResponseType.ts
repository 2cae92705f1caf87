/**
 * OAuth response type; `code` asks for an authorization code, to be exchanged later for a token.
 */
export const OAuthAuthorizeResponseType = {
  Code: 'code',
} as const;
export type OAuthAuthorizeResponseType =
  (typeof OAuthAuthorizeResponseType)[keyof typeof OAuthAuthorizeResponseType];
