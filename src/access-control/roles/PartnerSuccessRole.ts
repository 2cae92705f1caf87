/*
 * Differs from EngineeringLeadRole only in its last entry, which concerns deleting an
 * organization's riders; both spreads are the same.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { DefaultSuperAdminRole } from './DefaultSuperAdminRole';
import type { RBACRole } from './RBACRole';
import { SuperAdminOrganizationPermissions } from './SuperAdminOrganizationPermissions';

export const PartnerSuccessRole: RBACRole = [
  ...DefaultSuperAdminRole,
  ...SuperAdminOrganizationPermissions.manageAny,
  PermissionType.DELETE_ORGANIZATION_RIDERS,
];
