/*
 * Declares the permission sets for cases, case types, forms, letters and Nylas admin grants, and
 * maps each set to its permissions. Every section follows one pattern: a constant object of set
 * names, a union type derived from its values, then a grouping whose active table is keyed by
 * those values. Sets are flat lists that do not inherit from each other, so a Write set brings no
 * matching read permission unless one is listed. The case grouping is also a building block, since
 * the rider set spreads two of its entries.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/**
 * Code refers to the keys, while the string values become the keys of the active table. Renaming a
 * key is a compile-time change, whereas changing a string changes the identifier itself.
 */
export const CasePermissionSet = {
  View: 'case_view',
  ViewOwn: 'case_view_own',
  SubmitOwn: 'case_submit_own',
  Write: 'case_write',
  ViewForms: 'case_view_forms',
  WriteForms: 'case_write_forms',
  ViewLetters: 'case_view_letters',
  WriteLetters: 'case_write_letters',
  WriteStatus: 'case_write_status',
} as const;
export type CasePermissionSet = (typeof CasePermissionSet)[keyof typeof CasePermissionSet];

/**
 * Several sets overlap on purpose of use: POST_ANY_FILE appears in Write, SubmitOwn, WriteForms
 * and WriteLetters, so removing it from one leaves it with whoever holds another. SubmitOwn and
 * ViewOwn are listed as unassignable yet must stay in active, because riderPermissionSets.ts reads
 * both from there and spreads them into the rider set. Any permission added to either of them
 * therefore reaches riders too.
 */
export const casePermissionSetGrouping: PermissionSetGrouping<CasePermissionSet> = {
  key: PermissionSetGroupingKey.Case,
  active: lookupTable({
    [CasePermissionSet.View]: [
      PermissionType.GET_ANY_CASE,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
      PermissionType.GET_ANY_FILE,
      PermissionType.LIST_ANY_CASE_STATUS,
    ],
    [CasePermissionSet.ViewOwn]: [
      PermissionType.LIST_OWN_CASE,
      PermissionType.LIST_ANY_CASE_TYPE,
      PermissionType.LIST_ANY_CASE_STATUS,
    ],
    [CasePermissionSet.Write]: [
      PermissionType.WRITE_ANY_CASE,
      PermissionType.POST_OWN_CASE,
      PermissionType.POST_ANY_FILE,
      PermissionType.POST_ANY_FILE_SCAN,
      PermissionType.IMPORT_ANY_CASE,
    ],
    [CasePermissionSet.SubmitOwn]: [
      PermissionType.POST_OWN_CASE,
      PermissionType.POST_ANY_FILE,
      PermissionType.WRITE_OWN_CASE_FORM,
      PermissionType.GET_OWN_CASE,
      PermissionType.GET_OWN_CASE_FORM,
      PermissionType.GET_ANY_FORM,
      PermissionType.GET_NATIVE_OBJECT_EXTENSIONS,
      PermissionType.GET_ANY_FILE,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
      PermissionType.LIST_ANY_FORM_CONTENT,
    ],
    [CasePermissionSet.ViewForms]: [
      PermissionType.GET_ANY_CASE_FORM,
      PermissionType.GET_OWN_CASE_FORM,
      PermissionType.GET_ANY_FILE,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
    ],
    [CasePermissionSet.WriteForms]: [
      PermissionType.WRITE_ANY_CASE_FORM,
      PermissionType.WRITE_OWN_CASE_FORM,
      PermissionType.POST_ANY_FILE,
      PermissionType.POST_ANY_FILE_SCAN,
    ],
    [CasePermissionSet.ViewLetters]: [PermissionType.GET_ANY_CASE_LETTER],
    [CasePermissionSet.WriteLetters]: [
      PermissionType.WRITE_ANY_CASE_LETTER,
      PermissionType.POST_ANY_FILE,
      PermissionType.POST_ANY_CASE_LETTER_DOWNLOAD,
    ],
    [CasePermissionSet.WriteStatus]: [PermissionType.WRITE_ANY_CASE_STATUS],
  }),
  deprecated: [],
  unAssignablePermissionSets: [CasePermissionSet.SubmitOwn, CasePermissionSet.ViewOwn],
};

export const CaseTypePermissionSet = {
  View: 'case_type_view',
  Write: 'case_type_write',
} as const;
/**
 * Resolves to 'case_type_view' | 'case_type_write', because keyof typeof yields the keys and the
 * indexed access turns them into values.
 */
export type CaseTypePermissionSet =
  (typeof CaseTypePermissionSet)[keyof typeof CaseTypePermissionSet];

/**
 * View has separate GET and LIST permissions for case types. Of the two, the ViewOwn case set
 * contains just the LIST one.
 */
export const caseTypePermissionSetGrouping: PermissionSetGrouping<CaseTypePermissionSet> = {
  key: PermissionSetGroupingKey.CaseType,
  active: lookupTable({
    [CaseTypePermissionSet.View]: [
      PermissionType.GET_ANY_CASE_TYPE,
      PermissionType.LIST_ANY_CASE_TYPE,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
    ],
    [CaseTypePermissionSet.Write]: [PermissionType.WRITE_ANY_CASE_TYPE],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

export const FormPermissionSet = {
  View: 'form_view',
  Write: 'form_write',
  ViewContents: 'form_view_contents',
  WriteContents: 'form_write_contents',
} as const;
export type FormPermissionSet = (typeof FormPermissionSet)[keyof typeof FormPermissionSet];

/**
 * Form definitions and form contents are split, so View does not include GET_ANY_FORM_CONTENT and
 * Write does not include WRITE_ANY_FORM_CONTENT. Custom fields go with the definitions: View lists
 * them, and Write can change them and post their groups.
 */
export const formPermissionSetGrouping: PermissionSetGrouping<FormPermissionSet> = {
  key: PermissionSetGroupingKey.Form,
  active: lookupTable({
    [FormPermissionSet.View]: [PermissionType.GET_ANY_FORM, PermissionType.LIST_ANY_CUSTOM_FIELD],
    [FormPermissionSet.Write]: [
      PermissionType.WRITE_ANY_FORM,
      PermissionType.WRITE_ANY_CUSTOM_FIELD,
      PermissionType.POST_ANY_CUSTOM_FIELD_GROUP,
    ],
    [FormPermissionSet.ViewContents]: [
      PermissionType.GET_ANY_FORM_CONTENT,
      PermissionType.LIST_ANY_FORM_CONTENT,
    ],
    [FormPermissionSet.WriteContents]: [PermissionType.WRITE_ANY_FORM_CONTENT],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

export const LetterPermissionSet = {
  View: 'letter_view',
  Write: 'letter_write',
} as const;
export type LetterPermissionSet = (typeof LetterPermissionSet)[keyof typeof LetterPermissionSet];

/**
 * These permissions concern LETTER, not CASE_LETTER. The latter belong to ViewLetters and
 * WriteLetters in the case grouping, so neither pair of sets stands in for the other.
 */
export const letterPermissionSetGrouping: PermissionSetGrouping<LetterPermissionSet> = {
  key: PermissionSetGroupingKey.Letter,
  active: lookupTable({
    [LetterPermissionSet.View]: [PermissionType.GET_ANY_LETTER],
    [LetterPermissionSet.Write]: [PermissionType.WRITE_ANY_LETTER],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

export const NylasAdminGrantPermissionSet = {
  View: 'nylas_admin_grant_view',
  ViewOwn: 'nylas_admin_grant_view_own',
  Write: 'nylas_admin_grant_write',
  WriteOwn: 'nylas_admin_grant_write_own',
  Auth: 'nylas_admin_grant_auth',
} as const;
export type NylasAdminGrantPermissionSet =
  (typeof NylasAdminGrantPermissionSet)[keyof typeof NylasAdminGrantPermissionSet];

/**
 * ANY and OWN permissions are kept in separate sets, and View does not contain the OWN form that
 * ViewOwn holds. Auth carries the two POST permissions for the authorization call and its
 * callback, which none of the other four sets include.
 */
export const nylasAdminGrantPermissionSetGrouping: PermissionSetGrouping<NylasAdminGrantPermissionSet> =
  {
    key: PermissionSetGroupingKey.NylasAdminGrant,
    active: lookupTable({
      [NylasAdminGrantPermissionSet.Auth]: [
        PermissionType.POST_NYLAS_AUTH,
        PermissionType.POST_NYLAS_CALLBACK,
      ],
      [NylasAdminGrantPermissionSet.View]: [PermissionType.GET_ANY_NYLAS_ADMIN_GRANT],
      [NylasAdminGrantPermissionSet.ViewOwn]: [PermissionType.GET_OWN_NYLAS_ADMIN_GRANT],
      [NylasAdminGrantPermissionSet.Write]: [PermissionType.WRITE_ANY_NYLAS_ADMIN_GRANT],
      [NylasAdminGrantPermissionSet.WriteOwn]: [PermissionType.WRITE_OWN_NYLAS_ADMIN_GRANT],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
