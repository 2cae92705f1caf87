/**
 * How a verification reaches the user: by voice or by SMS.
 */
export const VerificationMethod = {
  Voice: 'voice',
  Sms: 'sms',
} as const;
export type VerificationMethod = (typeof VerificationMethod)[keyof typeof VerificationMethod];
