/**
 * Kinds of token. `UserOrg` holds plain `user`, which must not be confused with `userOnly`.
 */
export const TokenType = {
  UserOrg: 'user',
  UserOnly: 'userOnly',
  ApiKey: 'apiKey',
  ResetToken: 'resetToken',
  SuperAdmin: 'superAdmin',
  App: 'app',
} as const;
export type TokenType = (typeof TokenType)[keyof typeof TokenType];
