/*
 * Extends the default super admin role with the permissions to manage any organization.
 */
import { DefaultSuperAdminRole } from './DefaultSuperAdminRole';
import type { RBACRole } from './RBACRole';
import { SuperAdminOrganizationPermissions } from './SuperAdminOrganizationPermissions';

/**
 * RootSuperAdminRole spreads the same two lists, so whatever this role gains through them the root
 * role gains too.
 */
export const SiteReliabilityEngineerRole: RBACRole = [
  ...DefaultSuperAdminRole,
  ...SuperAdminOrganizationPermissions.manageAny,
];
