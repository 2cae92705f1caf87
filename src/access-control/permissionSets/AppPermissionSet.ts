import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AppPermissionSet = {
  View: 'app_view',
  Manage: 'app_manage',
  AppInstallationView: 'app_installation_view',
  AppInstallationManage: 'app_installation_manage',
} as const;
export type AppPermissionSet = (typeof AppPermissionSet)[keyof typeof AppPermissionSet];

export const appPermissionSetGrouping: PermissionSetGrouping<AppPermissionSet> = {
  key: PermissionSetGroupingKey.App,
  active: lookupTable({
    [AppPermissionSet.View]: [
      PermissionType.GET_ANY_APP,
      PermissionType.LIST_ANY_APP,
      PermissionType.GET_ANY_APP_WEBHOOK,
    ],
    [AppPermissionSet.Manage]: [
      PermissionType.WRITE_ANY_APP,
      PermissionType.PATCH_ANY_APP_CLIENT_SECRET,
      PermissionType.DELETE_ANY_APP,
      PermissionType.WRITE_ANY_APP_WEBHOOK,
      PermissionType.DELETE_ANY_APP_WEBHOOK,
    ],
    [AppPermissionSet.AppInstallationView]: [PermissionType.GET_ANY_APP_INSTALLATION],
    [AppPermissionSet.AppInstallationManage]: [
      PermissionType.GET_PUBLIC_APP,
      PermissionType.POST_OAUTH_AUTHORIZE,
      PermissionType.DELETE_ANY_APP_INSTALLATION,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
