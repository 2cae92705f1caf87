/*
 * Provides sets for viewing, writing and deleting vehicle types, kept apart from the sets for the
 * vehicles themselves.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/**
 * The `vehicle_type_` prefix matters: a plain `vehicle_view` here would clash with the vehicle
 * area in the merged table.
 */
export const VehicleTypePermissionSet = {
  View: 'vehicle_type_view',
  Write: 'vehicle_type_write',
  Delete: 'vehicle_type_delete',
} as const;
export type VehicleTypePermissionSet =
  (typeof VehicleTypePermissionSet)[keyof typeof VehicleTypePermissionSet];

/**
 * `View` allows both fetching one type and listing them. `Write` includes neither these reads nor
 * deletion.
 */
export const vehicleTypePermissionSetGrouping: PermissionSetGrouping<VehicleTypePermissionSet> = {
  key: PermissionSetGroupingKey.VehicleType,
  active: lookupTable({
    [VehicleTypePermissionSet.View]: [
      PermissionType.GET_ANY_VEHICLE_TYPE,
      PermissionType.LIST_ANY_VEHICLE_TYPE,
    ],
    [VehicleTypePermissionSet.Write]: [PermissionType.WRITE_ANY_VEHICLE_TYPE],
    [VehicleTypePermissionSet.Delete]: [PermissionType.DELETE_ANY_VEHICLE_TYPE],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
