/*
 * Defines the sets for viewing, writing and deleting restrictions between riders and vehicle
 * types, in the same shape as the other areas.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/**
 * The long prefix keeps these ids apart from those of the rider and driver restrictions once both
 * are keys of one table.
 */
export const RiderVehicleTypeRestrictionPermissionSet = {
  View: 'rider_vehicle_type_restriction_view',
  Write: 'rider_vehicle_type_restriction_write',
  Delete: 'rider_vehicle_type_restriction_delete',
} as const;
export type RiderVehicleTypeRestrictionPermissionSet =
  (typeof RiderVehicleTypeRestrictionPermissionSet)[keyof typeof RiderVehicleTypeRestrictionPermissionSet];

/**
 * A single `WRITE` permission stands behind the `Write` set, where the rider and driver
 * restrictions use a `POST` permission and a `Create` set. Deleting is not part of writing and has
 * to be granted separately.
 */
export const riderVehicleTypeRestrictionPermissionSetGrouping: PermissionSetGrouping<RiderVehicleTypeRestrictionPermissionSet> =
  {
    key: PermissionSetGroupingKey.RiderVehicleTypeRestriction,
    active: lookupTable({
      [RiderVehicleTypeRestrictionPermissionSet.View]: [
        PermissionType.GET_ANY_RIDER_VEHICLE_TYPE_RESTRICTION,
      ],
      [RiderVehicleTypeRestrictionPermissionSet.Write]: [
        PermissionType.WRITE_ANY_RIDER_VEHICLE_TYPE_RESTRICTION,
      ],
      [RiderVehicleTypeRestrictionPermissionSet.Delete]: [
        PermissionType.DELETE_ANY_RIDER_VEHICLE_TYPE_RESTRICTION,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
