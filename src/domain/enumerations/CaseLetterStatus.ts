/**
 * Whether a case letter is in use or archived.
 */
export const CaseLetterStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type CaseLetterStatus = (typeof CaseLetterStatus)[keyof typeof CaseLetterStatus];
