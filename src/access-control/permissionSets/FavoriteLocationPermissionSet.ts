/*
 * Defines view, edit, delete and import permission sets for favorite locations, each granting
 * exactly one permission.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const FavoriteLocationPermissionSet = {
  View: 'favorite_location_view',
  Edit: 'favorite_location_edit',
  Delete: 'favorite_location_delete',
  Import: 'favorite_location_import',
} as const;
export type FavoriteLocationPermissionSet =
  (typeof FavoriteLocationPermissionSet)[keyof typeof FavoriteLocationPermissionSet];

/**
 * Edit maps to the WRITE permission, not to a separate POST and PATCH pair as driver records use.
 * Deleting and importing are not part of it, so a holder of 'favorite_location_edit' gets
 * WRITE_ANY_FAVORITE_LOCATION and nothing more from this table.
 */
export const favoriteLocationPermissionSetGrouping: PermissionSetGrouping<FavoriteLocationPermissionSet> =
  {
    key: PermissionSetGroupingKey.FavoriteLocation,
    active: lookupTable({
      [FavoriteLocationPermissionSet.View]: [PermissionType.GET_ANY_FAVORITE_LOCATION],
      [FavoriteLocationPermissionSet.Edit]: [PermissionType.WRITE_ANY_FAVORITE_LOCATION],
      [FavoriteLocationPermissionSet.Delete]: [PermissionType.DELETE_ANY_FAVORITE_LOCATION],
      [FavoriteLocationPermissionSet.Import]: [PermissionType.IMPORT_ANY_FAVORITE_LOCATION],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
