/*
 * Builds a role of 12 entries: the 10 of AdminOperatorRole, then the rider entry, which that base
 * lacks, and analytics access.
 */
import { AnalyticsPermissionSet } from '@/access-control/permissionSets/AnalyticsPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

export const AccessToAnalyticsRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  AnalyticsPermissionSet.Access,
];
