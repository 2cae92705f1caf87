/**
 * Whether a case status itself is active or archived.
 */
export const CaseStatusStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type CaseStatusStatus = (typeof CaseStatusStatus)[keyof typeof CaseStatusStatus];
