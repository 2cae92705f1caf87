/*
 * Adds the rider entry and four reporting entries to the AdminOperatorRole base: 10 + 1 + 4 = 15,
 * the size PermissionMap.test.ts expects for accessToKelmarReports.
 */
import { KelmarReportingPermissionSet } from '@/access-control/permissionSets/KelmarReportingPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

export const AccessToKelmarReportsRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  KelmarReportingPermissionSet.View,
  KelmarReportingPermissionSet.Write,
  KelmarReportingPermissionSet.Delete,
  KelmarReportingPermissionSet.Export,
];
