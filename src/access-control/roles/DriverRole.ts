/*
 * Gives a driver a single entry, without the AdminOperatorRole base.
 */
import { DriverPermissionSet } from '@/access-control/permissionSets/DriverPermissionSet';
import type { RBACRole } from './RBACRole';

export const DriverRole: RBACRole = [DriverPermissionSet.Driver];
