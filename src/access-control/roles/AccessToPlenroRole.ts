/*
 * Extends the AdminOperatorRole base with the rider entry and one access entry, which gives 10 + 2
 * = 12.
 */
import { PlenroPermissionSet } from '@/access-control/permissionSets/PlenroPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

export const AccessToPlenroRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  PlenroPermissionSet.Access,
];
