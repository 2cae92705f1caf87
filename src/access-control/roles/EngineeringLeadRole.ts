/*
 * Extends the default super admin from 58 entries to 68: manageAny brings 9, and the mobile app
 * permission is the last.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { DefaultSuperAdminRole } from './DefaultSuperAdminRole';
import type { RBACRole } from './RBACRole';
import { SuperAdminOrganizationPermissions } from './SuperAdminOrganizationPermissions';

export const EngineeringLeadRole: RBACRole = [
  ...DefaultSuperAdminRole,
  ...SuperAdminOrganizationPermissions.manageAny,
  PermissionType.POST_YARVO_MOBILE_APP_ORGANIZATION,
];
