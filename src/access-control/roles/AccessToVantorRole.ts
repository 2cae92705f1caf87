/*
 * Assembles a role for case work on top of the AdminOperatorRole base: forms, letters, case types,
 * cases, reports, groups, rider users and Nylas grants. AdministratorRole spreads the whole list,
 * so an entry added or removed here also changes that role and the sizes PermissionMap.test.ts
 * pins for both.
 */
import {
  CasePermissionSet,
  CaseTypePermissionSet,
  FormPermissionSet,
  LetterPermissionSet,
  NylasAdminGrantPermissionSet,
} from '@/access-control/permissionSets/caseManagementPermissionSets';
import { EventPermissionSet } from '@/access-control/permissionSets/EventPermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { VantorReportingPermissionSet } from '@/access-control/permissionSets/VantorReportingPermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * NylasAdminGrantPermissionSet.View stands here twice, so 10 base entries and 37 own ones make 47,
 * of which 46 are distinct. The repeat carries through: the tests expect 'nylas_admin_grant_view'
 * twice in this role and GET_ANY_NYLAS_ADMIN_GRANT twice among the permissions it grants.
 * NylasAdminGrantPermissionSet.Write is not included; AdministratorRole adds it.
 */
export const AccessToVantorRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  FormPermissionSet.Write,
  FormPermissionSet.WriteContents,
  FormPermissionSet.View,
  FormPermissionSet.ViewContents,
  LetterPermissionSet.Write,
  LetterPermissionSet.View,
  CaseTypePermissionSet.Write,
  CaseTypePermissionSet.View,
  CasePermissionSet.View,
  CasePermissionSet.ViewForms,
  CasePermissionSet.ViewLetters,
  CasePermissionSet.Write,
  CasePermissionSet.WriteForms,
  CasePermissionSet.WriteLetters,
  CasePermissionSet.WriteStatus,
  VantorReportingPermissionSet.View,
  VantorReportingPermissionSet.Write,
  VantorReportingPermissionSet.Delete,
  VantorReportingPermissionSet.Export,
  GroupPermissionSet.View,
  GroupPermissionSet.ViewMembership,
  GroupPermissionSet.WriteMembership,
  GroupPermissionSet.ViewCondition,
  GroupPermissionSet.ImportMembership,
  GroupPermissionSet.ExportMembership,
  EventPermissionSet.View,
  RiderUserPermissionSet.View,
  RiderUserPermissionSet.New,
  RiderUserPermissionSet.Edit,
  RiderUserPermissionSet.Delete,
  RiderUserPermissionSet.SetPhonePin,
  NylasAdminGrantPermissionSet.Auth,
  NylasAdminGrantPermissionSet.View,
  NylasAdminGrantPermissionSet.ViewOwn,
  NylasAdminGrantPermissionSet.WriteOwn,
  NylasAdminGrantPermissionSet.View,
];
