/*
 * Gives the rider role in both forms, as entries and as resolved permissions.
 */
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { convertRBACRoleToPermissionType } from './convertRBACRoleToPermissionType';
import type { RBACRole } from './RBACRole';

/**
 * One set id and no single permission. SchedulerRole and ServicePlannerRole list the same id, so
 * what is added to that set reaches them too.
 */
export const RiderRole: RBACRole = [RiderPermissionSet.Rider];

/**
 * Resolved once on import, and apart from PermissionMap, which converts RiderRole again for its
 * own array.
 */
export const RiderRolePermissions = convertRBACRoleToPermissionType(RiderRole);
