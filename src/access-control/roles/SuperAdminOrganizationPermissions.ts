/*
 * Groups single organization permissions under names that super admin roles spread into their
 * entries. These names aren't permission set ids, so a role takes in a group's members and never
 * its name.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';

/**
 * The first six of manageAny mirror the six of manageOwn; deleting an organization, importing
 * feature flags and data migrations come on top. Conversion doesn't derive an OWN permission from
 * its ANY form. The satisfies clause checks the values yet keeps the exact keys, so a misspelled
 * group name fails to compile.
 */
export const SuperAdminOrganizationPermissions = {
  viewAny: [
    PermissionType.GET_ANY_ORGANIZATION,
    PermissionType.LIST_ANY_ORGANIZATION,
    PermissionType.GET_ANY_ORGANIZATION_CONFIGURATION,
    PermissionType.GET_ANY_ORGANIZATION_SUPER_ADMIN,
  ],
  manageOwn: [
    PermissionType.PATCH_OWN_ORGANIZATION,
    PermissionType.PATCH_OWN_ORGANIZATION_CONFIGURATION,
    PermissionType.PATCH_OWN_ORGANIZATION_NOTIFICATION_PROVIDERS,
    PermissionType.POST_OWN_ORGANIZATION_SUPER_ADMIN,
    PermissionType.DELETE_OWN_ORGANIZATION_SUPER_ADMIN,
    PermissionType.JOIN_OWN_ORGANIZATION,
  ],
  manageAny: [
    PermissionType.PATCH_ANY_ORGANIZATION,
    PermissionType.PATCH_ANY_ORGANIZATION_CONFIGURATION,
    PermissionType.POST_ANY_ORGANIZATION_SUPER_ADMIN,
    PermissionType.DELETE_ANY_ORGANIZATION_SUPER_ADMIN,
    PermissionType.JOIN_ANY_ORGANIZATION,
    PermissionType.PATCH_ANY_ORGANIZATION_NOTIFICATION_PROVIDERS,
    PermissionType.DELETE_ANY_ORGANIZATION,
    PermissionType.IMPORT_ANY_FEATURE_FLAG,
    PermissionType.POST_ANY_DATA_MIGRATION,
  ],
  createAny: [PermissionType.POST_ANY_ORGANIZATION],
} satisfies Record<string, readonly PermissionType[]>;
