import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AdminUserPermissionSet = {
  View: 'admin_user_view',
  New: 'admin_user_new',
  Edit: 'admin_user_edit',
  Delete: 'admin_user_delete',
  Import: 'admin_user_import',
} as const;
export type AdminUserPermissionSet =
  (typeof AdminUserPermissionSet)[keyof typeof AdminUserPermissionSet];

export const adminUserPermissionSetGrouping: PermissionSetGrouping<AdminUserPermissionSet> = {
  key: PermissionSetGroupingKey.AdminUser,
  active: lookupTable({
    [AdminUserPermissionSet.View]: [PermissionType.GET_ANY_ADMIN],
    [AdminUserPermissionSet.New]: [PermissionType.POST_ANY_ADMIN],
    [AdminUserPermissionSet.Edit]: [
      PermissionType.PATCH_ANY_ADMIN,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.POST_ANY_FILE,
    ],
    [AdminUserPermissionSet.Delete]: [PermissionType.DELETE_ANY_ADMIN],
    [AdminUserPermissionSet.Import]: [PermissionType.IMPORT_ANY_ADMIN],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
