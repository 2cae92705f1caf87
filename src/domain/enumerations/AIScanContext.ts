/** The form that a scan fills. */
export const AIScanContext = {
  NewCaseForm: 'newCaseForm',
  EditCaseForm: 'editCaseForm',
} as const;
export type AIScanContext = (typeof AIScanContext)[keyof typeof AIScanContext];
