/*
 * Defines separate sets for viewing, creating and deleting restrictions between riders and
 * drivers, and bundles them for the shared tables.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const RiderDriverRestrictionPermissionSet = {
  View: 'rider_driver_restriction_view',
  Create: 'rider_driver_restriction_create',
  Delete: 'rider_driver_restriction_delete',
} as const;
/**
 * Derived from the constant, so a changed id string carries over to the type without a second
 * edit.
 */
export type RiderDriverRestrictionPermissionSet =
  (typeof RiderDriverRestrictionPermissionSet)[keyof typeof RiderDriverRestrictionPermissionSet];

/**
 * Each set grants exactly one permission. There is no set for editing, and `Create` does not bring
 * `Delete` with it, so a role that replaces restrictions needs both.
 */
export const riderDriverRestrictionPermissionSetGrouping: PermissionSetGrouping<RiderDriverRestrictionPermissionSet> =
  {
    key: PermissionSetGroupingKey.RiderDriverRestriction,
    active: lookupTable({
      [RiderDriverRestrictionPermissionSet.View]: [PermissionType.GET_ANY_RIDER_DRIVER_RESTRICTION],
      [RiderDriverRestrictionPermissionSet.Create]: [
        PermissionType.POST_ANY_RIDER_DRIVER_RESTRICTION,
      ],
      [RiderDriverRestrictionPermissionSet.Delete]: [
        PermissionType.DELETE_ANY_RIDER_DRIVER_RESTRICTION,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
