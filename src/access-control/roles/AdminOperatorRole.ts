/*
 * Holds the ten entries that other roles take as their base by spreading this list at the start of
 * their own.
 */
import { AdminUserPermissionSet } from '@/access-control/permissionSets/AdminUserPermissionSet';
import { KelmarPermissionSet } from '@/access-control/permissionSets/KelmarPermissionSet';
import { OrganizationPermissionSet } from '@/access-control/permissionSets/OrganizationPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { RiderOnboardingFlowPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { UserOwnPermissionSet } from '@/access-control/permissionSets/UserOwnPermissionSet';
import type { RBACRole } from './RBACRole';

/**
 * A change here also reaches roles built on those that spread it, and it can arrive more than
 * once: administrator ends up with 'kelmar_use_portal' five times. RiderPermissionSet.Rider is
 * left out, so a role that needs it lists it itself.
 */
export const AdminOperatorRole: RBACRole = [
  KelmarPermissionSet.UsePortal,
  OrganizationPermissionSet.ViewOwn,
  OrganizationPermissionSet.ViewConfiguration,
  OrganizationPermissionSet.ViewCustomSchemas,
  OrganizationPermissionSet.ViewBillingAccountStatus,
  UserOwnPermissionSet.User,
  UserOwnPermissionSet.Admin,
  AdminUserPermissionSet.View,
  RequestPermissionSet.ViewDailyCounts,
  RiderOnboardingFlowPermissionSet.View,
];
