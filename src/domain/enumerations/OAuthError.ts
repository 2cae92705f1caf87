/**
 * Error codes that an OAuth 2.0 authorization endpoint returns. The standard fixes these
 * snake-case strings, so they can't be put into camel case like the neighbours'.
 */
export const OAuthError = {
  InvalidRequest: 'invalid_request',
  UnauthorizedClient: 'unauthorized_client',
  AccessDenied: 'access_denied',
  UnsupportedResponseType: 'unsupported_response_type',
  InvalidScope: 'invalid_scope',
  ServerError: 'server_error',
  TemporarilyUnavailable: 'temporarily_unavailable',
} as const;
export type OAuthError = (typeof OAuthError)[keyof typeof OAuthError];
