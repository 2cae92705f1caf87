/*
 * Lists the rights of the testing super admin as single permissions, with no permission set among
 * them.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { RBACRole } from './RBACRole';

/**
 * Doesn't build on DefaultSuperAdminRole, so additions there don't arrive here. The ten entries
 * come out of the converter as the same ten permissions, in this order.
 */
export const TestSuperAdminRole: RBACRole = [
  PermissionType.POST_ANY_TEST_ORGANIZATION,
  PermissionType.POST_ANY_TEST_MOBILE_APP_ORGANIZATION,
  PermissionType.DELETE_ANY_TEST_MOBILE_APP_ORGANIZATION,
  PermissionType.JOIN_OWN_ORGANIZATION,
  PermissionType.PATCH_OWN_TEST_ORGANIZATION,
  PermissionType.DELETE_OWN_TEST_ORGANIZATION,
  PermissionType.GENERATE_OWN_USER_ORG_TOKENS,
  PermissionType.POST_TEST_ORG_PAYMENT_PROVIDER,
  PermissionType.POST_TEST_ORG_PAYMENT_METHOD_TYPE,
  PermissionType.PATCH_OWN_TEST_ORGANIZATION_CONFIGURATION,
];
