/*
 * Combines the operations and planning roles with entries for apps, workflows and webhooks.
 */
import { AppPermissionSet } from '@/access-control/permissionSets/AppPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { WebhookPermissionSet } from '@/access-control/permissionSets/WebhookPermissionSet';
import { WorkflowPermissionSet } from '@/access-control/permissionSets/WorkflowPermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import { OperationsManagerRole } from './OperationsManagerRole';
import type { RBACRole } from './RBACRole';
import { ServicePlannerRole } from './ServicePlannerRole';

/**
 * The parts overlap and the repeats stay: 136 + 21 + 10 + 10 gives 177 entries, 110 of them
 * distinct, with 'rider' 5 times. AppPermissionSet.Manage is not among the entries
 * AdministratorRole adds for apps.
 */
export const DeveloperRole: RBACRole = [
  ...OperationsManagerRole,
  ...ServicePlannerRole,
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  AppPermissionSet.View,
  AppPermissionSet.Manage,
  AppPermissionSet.AppInstallationView,
  AppPermissionSet.AppInstallationManage,
  WorkflowPermissionSet.View,
  WorkflowPermissionSet.Write,
  WorkflowPermissionSet.Delete,
  WebhookPermissionSet.View,
  WebhookPermissionSet.Write,
];
