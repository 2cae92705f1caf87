/*
 * Lists the six single permissions of the userOnlyToken role, which builds on no other role.
 */
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { RBACRole } from './RBACRole';

/**
 * A right added to RiderRole or DriverRole doesn't reach this role; it has to be listed here as
 * well.
 */
export const UserOnlyTokenRole: RBACRole = [
  PermissionType.LIST_ANY_ORGANIZATION,
  PermissionType.GENERATE_OWN_USER_ORG_TOKENS,
  PermissionType.GET_AUTOCOMPLETE_SUGGESTIONS,
  PermissionType.GET_REVERSE_GEOCODE,
  PermissionType.GET_PLACE_DETAILS,
  PermissionType.GET_ANY_APP,
];
