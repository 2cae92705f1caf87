import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AuthorizationGroupPermissionSet = {
  View: 'authorization_group_view',
  Write: 'authorization_group_write',
  Delete: 'authorization_group_delete',
} as const;
export type AuthorizationGroupPermissionSet =
  (typeof AuthorizationGroupPermissionSet)[keyof typeof AuthorizationGroupPermissionSet];

export const authorizationGroupPermissionSetGrouping: PermissionSetGrouping<AuthorizationGroupPermissionSet> =
  {
    key: PermissionSetGroupingKey.AuthorizationGroup,
    active: lookupTable({
      [AuthorizationGroupPermissionSet.View]: [
        PermissionType.GET_ANY_AUTHORIZATION_GROUP,
        PermissionType.GET_ANY_AUTHORIZATION_PERMISSION_SET,
      ],
      [AuthorizationGroupPermissionSet.Write]: [PermissionType.UPDATE_ANY_AUTHORIZATION_GROUP],
      [AuthorizationGroupPermissionSet.Delete]: [PermissionType.DELETE_ANY_AUTHORIZATION_GROUP],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
