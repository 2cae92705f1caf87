/*
 * Grants people access to their own records, with one set for the user record and one each for the
 * rider, driver and admin records.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const UserOwnPermissionSet = {
  User: 'user_own_user',
  Rider: 'user_own_rider',
  Driver: 'user_own_driver',
  Admin: 'user_own_admin',
} as const;
export type UserOwnPermissionSet = (typeof UserOwnPermissionSet)[keyof typeof UserOwnPermissionSet];

/**
 * The sets add up rather than nest: `user_own_driver` covers the driver record but not
 * `GET_OWN_USER`, which comes from `user_own_user`. Deleting is possible for the user record only.
 * Rider and driver are barred from single assignment, while user and admin are not.
 */
export const userOwnPermissionSetGrouping: PermissionSetGrouping<UserOwnPermissionSet> = {
  key: PermissionSetGroupingKey.UserOwn,
  active: lookupTable({
    [UserOwnPermissionSet.User]: [
      PermissionType.GET_OWN_USER,
      PermissionType.PATCH_OWN_USER,
      PermissionType.DELETE_OWN_USER,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.POST_ANY_FILE,
    ],
    [UserOwnPermissionSet.Rider]: [PermissionType.GET_OWN_RIDER, PermissionType.PATCH_OWN_RIDER],
    [UserOwnPermissionSet.Driver]: [PermissionType.GET_OWN_DRIVER, PermissionType.PATCH_OWN_DRIVER],
    [UserOwnPermissionSet.Admin]: [PermissionType.GET_OWN_ADMIN, PermissionType.PATCH_OWN_ADMIN],
  }),
  deprecated: [],
  unAssignablePermissionSets: [UserOwnPermissionSet.Rider, UserOwnPermissionSet.Driver],
};
