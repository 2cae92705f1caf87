/*
 * Stacks the booking and scheduling roles and adds wider operations: imports and exports, manual
 * intervention in requests, bans, announcements and bulk messages. DeveloperRole and
 * AdministratorRole both spread the result, so an entry added here reaches them too.
 */
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { BulkMessagePermissionSet } from '@/access-control/permissionSets/BulkMessagePermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { FarePassPermissionSet } from '@/access-control/permissionSets/FarePassPermissionSet';
import { FavoriteLocationPermissionSet } from '@/access-control/permissionSets/FavoriteLocationPermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { NotificationSettingPermissionSet } from '@/access-control/permissionSets/NotificationSettingPermissionSet';
import { PromoPermissionSet } from '@/access-control/permissionSets/PromoPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { UserBanPermissionSet } from '@/access-control/permissionSets/UserBanPermissionSet';
import { BookingAgentRole } from './BookingAgentRole';
import type { RBACRole } from './RBACRole';
import { SchedulerRole } from './SchedulerRole';

/**
 * 69 entries from booking, 47 from scheduling and 20 listed here make 136, but only 97 are
 * distinct. 'rider' occurs 3 times, once from each of these sources, and
 * RequestPermissionSet.Rematch twice, from BookingAgentRole and from this list. Removing such a
 * repeated line here leaves the right in place and changes only the total that the test pins.
 */
export const OperationsManagerRole: RBACRole = [
  ...BookingAgentRole,
  ...SchedulerRole,
  RiderPermissionSet.Rider,
  RiderUserPermissionSet.Import,
  RiderUserPermissionSet.Export,
  DriverUserPermissionSet.Import,
  DriverUserPermissionSet.Export,
  GroupPermissionSet.Write,
  GroupPermissionSet.ImportMembership,
  GroupPermissionSet.ExportMembership,
  RequestPermissionSet.ExportRequestRecurrences,
  RequestPermissionSet.Rematch,
  RequestPermissionSet.ManualIntervention,
  RequestPermissionSet.EstimateWithOverrides,
  FavoriteLocationPermissionSet.Import,
  AnnouncementPermissionSet.Write,
  UserBanPermissionSet.Write,
  PromoPermissionSet.Export,
  NotificationSettingPermissionSet.View,
  BulkMessagePermissionSet.View,
  BulkMessagePermissionSet.Write,
  FarePassPermissionSet.EditAllocation,
];
