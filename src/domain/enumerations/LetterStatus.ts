/**
 * Tells active letters from archived ones by a plain string.
 */
export const LetterStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type LetterStatus = (typeof LetterStatus)[keyof typeof LetterStatus];
