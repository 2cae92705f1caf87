/*
 * Defines the view and write permission sets for notification settings.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const NotificationSettingPermissionSet = {
  View: 'notification_setting_view',
  Write: 'notification_setting_write',
} as const;
export type NotificationSettingPermissionSet =
  (typeof NotificationSettingPermissionSet)[keyof typeof NotificationSettingPermissionSet];

/**
 * The test permission belongs to View although it is a POST, so a holder of
 * 'notification_setting_view' can use it without being able to change a setting. Write covers
 * saving and deleting together, so no separate delete set exists.
 */
export const notificationSettingPermissionSetGrouping: PermissionSetGrouping<NotificationSettingPermissionSet> =
  {
    key: PermissionSetGroupingKey.NotificationSetting,
    active: lookupTable({
      [NotificationSettingPermissionSet.View]: [
        PermissionType.GET_ANY_NOTIFICATION_SETTING,
        PermissionType.POST_ANY_NOTIFICATION_SETTING_TEST,
      ],
      [NotificationSettingPermissionSet.Write]: [
        PermissionType.WRITE_ANY_NOTIFICATION_SETTING,
        PermissionType.DELETE_ANY_NOTIFICATION_SETTING,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
