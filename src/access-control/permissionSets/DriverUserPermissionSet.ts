/*
 * Defines the permission sets for managing driver records, with viewing, editing, deleting,
 * importing and exporting each granted separately.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const DriverUserPermissionSet = {
  View: 'driver_user_view',
  Edit: 'driver_user_edit',
  Delete: 'driver_user_delete',
  Import: 'driver_user_import',
  Export: 'driver_user_export',
} as const;
export type DriverUserPermissionSet =
  (typeof DriverUserPermissionSet)[keyof typeof DriverUserPermissionSet];

/**
 * Edit covers both creating (POST) and updating (PATCH) a driver, and adds the photo and file
 * upload permissions that go with those forms of access. Import and Export stand apart: holding
 * Edit does not bring IMPORT_ANY_DRIVER, and holding View does not bring EXPORT_ANY_DRIVER.
 */
export const driverUserPermissionSetGrouping: PermissionSetGrouping<DriverUserPermissionSet> = {
  key: PermissionSetGroupingKey.DriverUser,
  active: lookupTable({
    [DriverUserPermissionSet.View]: [PermissionType.GET_ANY_DRIVER, PermissionType.LIST_ANY_DRIVER],
    [DriverUserPermissionSet.Edit]: [
      PermissionType.POST_ANY_DRIVER,
      PermissionType.PATCH_ANY_DRIVER,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.POST_ANY_FILE,
    ],
    [DriverUserPermissionSet.Delete]: [PermissionType.DELETE_ANY_DRIVER],
    [DriverUserPermissionSet.Import]: [PermissionType.IMPORT_ANY_DRIVER],
    [DriverUserPermissionSet.Export]: [PermissionType.EXPORT_ANY_DRIVER],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
