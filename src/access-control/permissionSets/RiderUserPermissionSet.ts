/*
 * Breaks the handling of rider users into sets by action, so that bulk import, export and the
 * phone PIN can be granted apart from everyday editing.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const RiderUserPermissionSet = {
  View: 'rider_user_view',
  New: 'rider_user_new',
  Edit: 'rider_user_edit',
  Delete: 'rider_user_delete',
  Import: 'rider_user_import',
  Export: 'rider_user_export',
  SetPhonePin: 'rider_user_set_phone_pin',
} as const;
/**
 * Limits the keys of the grouping to the seven ids of the constant.
 */
export type RiderUserPermissionSet =
  (typeof RiderUserPermissionSet)[keyof typeof RiderUserPermissionSet];

/**
 * `Edit` also carries the photo and file upload permissions, which the user's own set in the
 * `UserOwn` grouping grants as well; taking them away from a person therefore means checking both.
 * `SetPhonePin` stands apart from `Edit`, so `PATCH_ANY_RIDER` does not come with
 * `POST_RIDER_PHONE_PIN`.
 */
export const riderUserPermissionSetGrouping: PermissionSetGrouping<RiderUserPermissionSet> = {
  key: PermissionSetGroupingKey.RiderUser,
  active: lookupTable({
    [RiderUserPermissionSet.View]: [
      PermissionType.GET_ANY_RIDER,
      PermissionType.LIST_ANY_RIDER,
      PermissionType.GET_RIDER_PHONE_PIN,
    ],
    [RiderUserPermissionSet.New]: [PermissionType.POST_ANY_RIDER],
    [RiderUserPermissionSet.Edit]: [
      PermissionType.PATCH_ANY_RIDER,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.POST_ANY_FILE,
    ],
    [RiderUserPermissionSet.Delete]: [PermissionType.DELETE_ANY_RIDER],
    [RiderUserPermissionSet.Import]: [PermissionType.IMPORT_ANY_RIDER],
    [RiderUserPermissionSet.Export]: [PermissionType.EXPORT_ANY_RIDER],
    [RiderUserPermissionSet.SetPhonePin]: [PermissionType.POST_RIDER_PHONE_PIN],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
