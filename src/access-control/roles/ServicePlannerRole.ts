/*
 * Lists what a service planner may do: the entries of AdminOperatorRole, then 11 permission set
 * ids for services, groups, notification settings and bulk messages, with the rider's set among
 * them.
 */
import { BulkMessagePermissionSet } from '@/access-control/permissionSets/BulkMessagePermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { NotificationSettingPermissionSet } from '@/access-control/permissionSets/NotificationSettingPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { ServicePermissionSet } from '@/access-control/permissionSets/ServicePermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * Of its own ids it shares three with SchedulerRole: RiderPermissionSet.Rider,
 * ServicePermissionSet.View and GroupPermissionSet.View. Neither role builds on the other, so a
 * right that both should have goes into AdminOperatorRole or into both lists.
 */
export const ServicePlannerRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  ServicePermissionSet.View,
  ServicePermissionSet.Manage,
  ServicePermissionSet.Share,
  GroupPermissionSet.View,
  GroupPermissionSet.Write,
  GroupPermissionSet.WriteCondition,
  NotificationSettingPermissionSet.View,
  NotificationSettingPermissionSet.Write,
  BulkMessagePermissionSet.View,
  BulkMessagePermissionSet.Write,
];
