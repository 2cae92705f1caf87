/**
 * Events in the life of a case, covering the case itself, its forms and its letters.
 */
export const CaseEventType = {
  CaseCreated: 'caseCreated',
  CaseUpdated: 'caseUpdated',
  CaseFormCreated: 'caseFormCreated',
  CaseFormUpdated: 'caseFormUpdated',
  CaseLetterCreated: 'caseLetterCreated',
  CaseLetterUpdated: 'caseLetterUpdated',
  LetterGenerated: 'letterGenerated',
} as const;
export type CaseEventType = (typeof CaseEventType)[keyof typeof CaseEventType];
