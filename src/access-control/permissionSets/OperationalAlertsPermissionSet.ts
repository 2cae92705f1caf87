/*
 * Defines one subscribe set that bundles managing one's own alerts and subscriptions with the
 * right to receive each listed kind of operational alert.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const OperationalAlertsPermissionSet = {
  Subscribe: 'operational_alerts_subscribe',
} as const;
export type OperationalAlertsPermissionSet =
  (typeof OperationalAlertsPermissionSet)[keyof typeof OperationalAlertsPermissionSet];

/**
 * The first five permissions act on the holder's own alerts and subscriptions; the other fourteen
 * are RECEIVE permissions, one per alert kind. Because they share one set, access is all or
 * nothing: someone granted late-duty alerts is also permitted to receive idle-vehicle and
 * stranded-request alerts. A new alert kind needs its own RECEIVE entry in this list before
 * subscribers hold it.
 */
export const operationalAlertsPermissionSetGrouping: PermissionSetGrouping<OperationalAlertsPermissionSet> =
  {
    key: PermissionSetGroupingKey.OperationalAlerts,
    active: lookupTable({
      [OperationalAlertsPermissionSet.Subscribe]: [
        PermissionType.LIST_OWN_ALERT,
        PermissionType.PATCH_OWN_ALERT,
        PermissionType.LIST_OWN_ALERT_SUBSCRIPTION,
        PermissionType.POST_OWN_ALERT_SUBSCRIPTION,
        PermissionType.DELETE_OWN_ALERT_SUBSCRIPTION,
        PermissionType.RECEIVE_LATE_DUTIES_ALERT,
        PermissionType.RECEIVE_LATE_DUTY_START_ALERT,
        PermissionType.RECEIVE_NO_SCHEDULED_DUTIES_ALERT,
        PermissionType.RECEIVE_NEED_VEHICLE_LOCATION_UPDATE_ALERT,
        PermissionType.RECEIVE_NEGATIVE_REVIEW_POSTED_ALERT,
        PermissionType.RECEIVE_POSITIVE_COMMENT_REVIEW_POSTED_ALERT,
        PermissionType.RECEIVE_NO_SHOW_CANCELLATION_ALERT,
        PermissionType.RECEIVE_SYSTEM_AT_CAPACITY_ALERT,
        PermissionType.RECEIVE_IDLE_VEHICLE_ALERT,
        PermissionType.RECEIVE_STRANDED_REQUESTS_ALERT,
        PermissionType.RECEIVE_SIMULTANEOUS_DRIVER_LOGIN_ALERT,
        PermissionType.RECEIVE_RECURRING_TRIP_FAILURE_ALERT,
        PermissionType.RECEIVE_CASE_ASSIGNMENT_ALERT,
        PermissionType.RECEIVE_NO_DRIVERS_AVAILABLE_ALERT,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
