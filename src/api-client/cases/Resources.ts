/** Paths of the case-management API below "/v1/". */
export const Resources = {
  CaseForms: 'vantor/caseForms',
  CaseLetters: 'vantor/caseLetters',
  Cases: 'vantor/cases',
  CaseStatuses: 'vantor/caseStatuses',
  CaseTypes: 'vantor/caseTypes',
  FormContents: 'vantor/formContents',
  Forms: 'vantor/forms',
  Letters: 'vantor/letters',
  PublicCaseForms: 'public/vantor/caseForms',
  PublicForm: 'public/vantor/form',
  NylasOrganizationGrants: 'vantor/nylas/organizationGrants',
  NylasAdminGrants: 'vantor/nylas/adminGrants',
} as const;
/**
 * The union of the path strings above, under the same name as the object because types and values
 * do not clash. It needs the "as const": without it the union would widen to plain string.
 */
export type Resources = (typeof Resources)[keyof typeof Resources];
