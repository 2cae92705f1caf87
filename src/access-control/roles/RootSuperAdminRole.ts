/*
 * Builds the root role from the default super admin role, two shared groups and three permissions
 * of its own. The groups are spread while the module loads, so a change to either one, or to the
 * default role, reaches this role without an edit here.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { DefaultSuperAdminRole } from './DefaultSuperAdminRole';
import type { RBACRole } from './RBACRole';
import { SuperAdminOrganizationPermissions } from './SuperAdminOrganizationPermissions';
import { SuperAdminPermissions } from './SuperAdminPermissions';

/**
 * Adds 9 entries from manageAny, 3 from manage and 3 single ones to the default role.
 * PATCH_ANY_ORGANIZATION_NOTIFICATION_PROVIDERS is among both the 9 and the last 3, and the
 * converter keeps both.
 */
export const RootSuperAdminRole: RBACRole = [
  ...DefaultSuperAdminRole,
  ...SuperAdminOrganizationPermissions.manageAny,
  ...SuperAdminPermissions.manage,
  PermissionType.DELETE_ORGANIZATION_RIDERS,
  PermissionType.PATCH_ANY_ORGANIZATION_NOTIFICATION_PROVIDERS,
  PermissionType.POST_YARVO_MOBILE_APP_ORGANIZATION,
];
