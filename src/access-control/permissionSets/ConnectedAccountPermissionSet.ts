/*
 * Splits access to connected accounts into a read set and a delete set, each backed by a single
 * permission.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const ConnectedAccountPermissionSet = {
  View: 'connected_account_view',
  Delete: 'connected_account_delete',
} as const;
export type ConnectedAccountPermissionSet =
  (typeof ConnectedAccountPermissionSet)[keyof typeof ConnectedAccountPermissionSet];

/**
 * Nothing here covers creating or editing an account. View resolves to GET_ANY_CONNECTED_ACCOUNT,
 * Delete to DELETE_ANY_CONNECTED_ACCOUNT, and neither entry includes the other's permission.
 */
export const connectedAccountPermissionSetGrouping: PermissionSetGrouping<ConnectedAccountPermissionSet> =
  {
    key: PermissionSetGroupingKey.ConnectedAccount,
    active: lookupTable({
      [ConnectedAccountPermissionSet.View]: [PermissionType.GET_ANY_CONNECTED_ACCOUNT],
      [ConnectedAccountPermissionSet.Delete]: [PermissionType.DELETE_ANY_CONNECTED_ACCOUNT],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
