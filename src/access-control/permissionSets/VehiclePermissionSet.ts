/*
 * Defines the sets for vehicles and for their inspections. The plain vehicle sets hold one narrow
 * action each, while the two inspection sets are broad and overlap both with each other and with
 * `View`. Permissions are written out in full for each set, so no set is derived from another.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const VehiclePermissionSet = {
  View: 'vehicle_view',
  New: 'vehicle_new',
  Edit: 'vehicle_edit',
  Import: 'vehicle_import',
  Export: 'vehicle_export',
  ViewInspection: 'vehicle_view_inspection',
  ManageInspection: 'vehicle_manage_inspection',
} as const;
/**
 * Union of the seven ids; the order in the constant need not match that of `active`, as entries
 * are found by key.
 */
export type VehiclePermissionSet = (typeof VehiclePermissionSet)[keyof typeof VehiclePermissionSet];

/**
 * `ManageInspection` is the three write permissions followed by everything in `ViewInspection`, so
 * a manager does not need both. Nothing keeps the two lists in step: a read permission added to
 * `ViewInspection` has to be added to `ManageInspection` by hand. Both also contain the two
 * permissions of `View`, so withdrawing `vehicle_view` from a role that keeps an inspection set
 * does not end its access to vehicles.
 */
export const vehiclePermissionSetGrouping: PermissionSetGrouping<VehiclePermissionSet> = {
  key: PermissionSetGroupingKey.Vehicle,
  active: lookupTable({
    [VehiclePermissionSet.View]: [PermissionType.GET_ANY_VEHICLE, PermissionType.LIST_ANY_VEHICLE],
    [VehiclePermissionSet.New]: [PermissionType.POST_ANY_VEHICLE],
    [VehiclePermissionSet.Edit]: [PermissionType.PATCH_ANY_VEHICLE],
    [VehiclePermissionSet.Import]: [PermissionType.IMPORT_ANY_VEHICLE],
    [VehiclePermissionSet.Export]: [PermissionType.EXPORT_ANY_VEHICLE],
    [VehiclePermissionSet.ManageInspection]: [
      PermissionType.WRITE_ANY_VEHICLE_INSPECTION,
      PermissionType.WRITE_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.WRITE_ANY_CUSTOM_FIELD,
      PermissionType.GET_ANY_VEHICLE_INSPECTION,
      PermissionType.GET_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.LIST_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.GET_ANY_DRIVER,
      PermissionType.GET_ANY_VEHICLE,
      PermissionType.GET_ANY_DUTY,
      PermissionType.LIST_ANY_DRIVER,
      PermissionType.LIST_ANY_VEHICLE,
      PermissionType.LIST_ANY_DUTY,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
    ],
    [VehiclePermissionSet.ViewInspection]: [
      PermissionType.GET_ANY_VEHICLE_INSPECTION,
      PermissionType.GET_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.LIST_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.GET_ANY_DRIVER,
      PermissionType.GET_ANY_VEHICLE,
      PermissionType.GET_ANY_DUTY,
      PermissionType.LIST_ANY_DRIVER,
      PermissionType.LIST_ANY_VEHICLE,
      PermissionType.LIST_ANY_DUTY,
      PermissionType.LIST_ANY_CUSTOM_FIELD,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
