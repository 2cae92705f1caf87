/*
 * Groups the single permissions about super admins themselves into reading and changing them, for
 * roles to spread.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';

/**
 * RootSuperAdminRole spreads manage but not view, so it can have the reading half through
 * DefaultSuperAdminRole alone.
 */
export const SuperAdminPermissions = {
  view: [
    PermissionType.GET_SUPER_ADMIN,
    PermissionType.LIST_SUPER_ADMIN,
    PermissionType.GET_SUPER_ADMIN_AUTHORIZATION_GROUP,
  ],
  manage: [
    PermissionType.WRITE_SUPER_ADMIN,
    PermissionType.DELETE_SUPER_ADMIN,
    PermissionType.UPDATE_SUPER_ADMIN_USER_AUTHORIZATION_GROUP,
  ],
} satisfies Record<string, readonly PermissionType[]>;
