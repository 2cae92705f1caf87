/*
 * Lists what a scheduler may do: the entries of AdminOperatorRole first, then 37 permission set
 * ids of its own. They are ids and not yet permissions; PermissionMap resolves them through
 * convertRBACRoleToPermissionType. Since the base role is spread in, a change to AdminOperatorRole
 * changes this role and ServicePlannerRole together, while an id added here stays with schedulers.
 */
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { ChargePermissionSet } from '@/access-control/permissionSets/ChargePermissionSet';
import { DevicePermissionSet } from '@/access-control/permissionSets/DevicePermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { DutyPermissionSet } from '@/access-control/permissionSets/DutyPermissionSet';
import { DutyRequestOfferPermissionSet } from '@/access-control/permissionSets/DutyRequestOfferPermissionSet';
import { EventPermissionSet } from '@/access-control/permissionSets/EventPermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { OperationalAlertsPermissionSet } from '@/access-control/permissionSets/OperationalAlertsPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { ReviewPermissionSet } from '@/access-control/permissionSets/ReviewPermissionSet';
import { RiderDriverRestrictionPermissionSet } from '@/access-control/permissionSets/RiderDriverRestrictionPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { RiderVehicleTypeRestrictionPermissionSet } from '@/access-control/permissionSets/RiderVehicleTypeRestrictionPermissionSet';
import { ServicePermissionSet } from '@/access-control/permissionSets/ServicePermissionSet';
import { VehiclePermissionSet } from '@/access-control/permissionSets/VehiclePermissionSet';
import { VehicleTypePermissionSet } from '@/access-control/permissionSets/VehicleTypePermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * Holding one id of a family brings in no other: the converter adds just what PermissionSets lists
 * under that id. So View stands next to Write or Delete wherever both are meant, as with vehicle
 * types and the two kinds of rider restriction. Services, announcements, groups, reviews and
 * charges have viewing ids alone in this list, though AdminOperatorRole may add to them.
 * RiderPermissionSet.Rider is the whole of RiderRole, so a scheduler can do whatever a rider can.
 * The Duty ids stand in two places, so look through the whole list before adding or removing one.
 */
export const SchedulerRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  RiderUserPermissionSet.View,
  DriverUserPermissionSet.View,
  DriverUserPermissionSet.Edit,
  DriverUserPermissionSet.Delete,
  DevicePermissionSet.View,
  VehiclePermissionSet.View,
  VehiclePermissionSet.New,
  VehiclePermissionSet.Edit,
  VehiclePermissionSet.Import,
  VehiclePermissionSet.Export,
  DutyPermissionSet.View,
  DutyPermissionSet.Manage,
  DutyPermissionSet.ViewVehicleLocation,
  ServicePermissionSet.View,
  AnnouncementPermissionSet.View,
  RequestPermissionSet.View,
  RequestPermissionSet.ViewConstraintOverrides,
  RequestPermissionSet.ManualInterventionSalesInfo,
  DutyRequestOfferPermissionSet.View,
  GroupPermissionSet.View,
  GroupPermissionSet.ViewMembership,
  ReviewPermissionSet.View,
  ChargePermissionSet.View,
  OperationalAlertsPermissionSet.Subscribe,
  EventPermissionSet.View,
  DutyPermissionSet.ViewDriverConversation,
  DutyPermissionSet.StartDriverConversation,
  RiderDriverRestrictionPermissionSet.View,
  RiderDriverRestrictionPermissionSet.Create,
  RiderDriverRestrictionPermissionSet.Delete,
  RiderVehicleTypeRestrictionPermissionSet.View,
  RiderVehicleTypeRestrictionPermissionSet.Write,
  RiderVehicleTypeRestrictionPermissionSet.Delete,
  VehicleTypePermissionSet.View,
  VehicleTypePermissionSet.Write,
  VehicleTypePermissionSet.Delete,
];
