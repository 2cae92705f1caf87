/**
 * Whether a case type is in use or archived.
 */
export const CaseTypeStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type CaseTypeStatus = (typeof CaseTypeStatus)[keyof typeof CaseTypeStatus];
