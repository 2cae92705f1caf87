/*
 * Puts four reporting entries and two view entries on top of the AdminOperatorRole base, 16 in
 * all.
 */
import { EventPermissionSet } from '@/access-control/permissionSets/EventPermissionSet';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { VantorReportingPermissionSet } from '@/access-control/permissionSets/VantorReportingPermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * Unlike the other AccessTo roles, this one has no RiderPermissionSet.Rider; PermissionMap.test.ts
 * expects 'rider' zero times here.
 */
export const AccessToVantorReportsRole: RBACRole = [
  ...AdminOperatorRole,
  VantorReportingPermissionSet.View,
  VantorReportingPermissionSet.Write,
  VantorReportingPermissionSet.Delete,
  VantorReportingPermissionSet.Export,
  RiderUserPermissionSet.View,
  EventPermissionSet.View,
];
