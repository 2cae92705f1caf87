/*
 * Spells out the office role as one flat list of 78 permission set ids. Unlike SchedulerRole and
 * ServicePlannerRole it doesn't spread AdminOperatorRole, and unlike HalvicSuperUserRole it isn't
 * derived from AdministratorRole, so rights added to those roles don't arrive here. PermissionMap
 * reaches it through HalvicRoles and resolves the ids under AdminRole.HalvicOffice. The ids are
 * grouped by the set they come from, which makes a family's rights readable in one place.
 */
import { AdminUserPermissionSet } from '@/access-control/permissionSets/AdminUserPermissionSet';
import { AnalyticsPermissionSet } from '@/access-control/permissionSets/AnalyticsPermissionSet';
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { BulkMessagePermissionSet } from '@/access-control/permissionSets/BulkMessagePermissionSet';
import { ChargePermissionSet } from '@/access-control/permissionSets/ChargePermissionSet';
import { ConnectedAccountPermissionSet } from '@/access-control/permissionSets/ConnectedAccountPermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { DutyPermissionSet } from '@/access-control/permissionSets/DutyPermissionSet';
import { EventPermissionSet } from '@/access-control/permissionSets/EventPermissionSet';
import { FarePassPermissionSet } from '@/access-control/permissionSets/FarePassPermissionSet';
import { FavoriteLocationPermissionSet } from '@/access-control/permissionSets/FavoriteLocationPermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { KelmarReportingPermissionSet } from '@/access-control/permissionSets/KelmarReportingPermissionSet';
import { NotificationSettingPermissionSet } from '@/access-control/permissionSets/NotificationSettingPermissionSet';
import { OperationalAlertsPermissionSet } from '@/access-control/permissionSets/OperationalAlertsPermissionSet';
import { OrganizationPermissionSet } from '@/access-control/permissionSets/OrganizationPermissionSet';
import { PaymentMethodPermissionSet } from '@/access-control/permissionSets/PaymentMethodPermissionSet';
import { PromoPermissionSet } from '@/access-control/permissionSets/PromoPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { ReviewPermissionSet } from '@/access-control/permissionSets/ReviewPermissionSet';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { ServicePermissionSet } from '@/access-control/permissionSets/ServicePermissionSet';
import { SimulationPermissionSet } from '@/access-control/permissionSets/SimulationPermissionSet';
import { UserBanPermissionSet } from '@/access-control/permissionSets/UserBanPermissionSet';
import { UserFleetAgreementPermissionSet } from '@/access-control/permissionSets/UserFleetAgreementPermissionSet';
import { UserOwnPermissionSet } from '@/access-control/permissionSets/UserOwnPermissionSet';
import { VehiclePermissionSet } from '@/access-control/permissionSets/VehiclePermissionSet';
import { WebhookPermissionSet } from '@/access-control/permissionSets/WebhookPermissionSet';
import type { RBACRole } from '@/access-control/roles/RBACRole';

/**
 * An action that a family offers and this list leaves out is not granted by that family's other
 * ids. Vehicles are view only here, while SchedulerRole also lists New, Edit, Import and Export.
 * For groups, memberships and conditions can be written, but GroupPermissionSet.Write, which
 * ServicePlannerRole has, isn't listed. Administrators can be viewed, without the New, Delete and
 * Import that HalvicSuperUserRole also filters out. HalvicReadOnlyRole shares 38 of these ids but
 * is a list of its own, so a right meant for both has to be added twice.
 */
export const HalvicOfficeRole: RBACRole = [
  UserOwnPermissionSet.Admin,
  UserOwnPermissionSet.User,
  RiderUserPermissionSet.View,
  RiderUserPermissionSet.New,
  RiderUserPermissionSet.Edit,
  RiderUserPermissionSet.Import,
  RiderUserPermissionSet.Export,
  RiderUserPermissionSet.SetPhonePin,
  DriverUserPermissionSet.View,
  DriverUserPermissionSet.Edit,
  DriverUserPermissionSet.Import,
  DriverUserPermissionSet.Export,
  UserBanPermissionSet.View,
  UserBanPermissionSet.Write,
  FavoriteLocationPermissionSet.View,
  FavoriteLocationPermissionSet.Edit,
  FavoriteLocationPermissionSet.Delete,
  FavoriteLocationPermissionSet.Import,
  VehiclePermissionSet.View,
  DutyPermissionSet.View,
  DutyPermissionSet.ViewVehicleLocation,
  DutyPermissionSet.Manage,
  DutyPermissionSet.ViewDriverConversation,
  DutyPermissionSet.StartDriverConversation,
  ServicePermissionSet.View,
  ServicePermissionSet.Manage,
  AnnouncementPermissionSet.View,
  AnnouncementPermissionSet.Write,
  PromoPermissionSet.View,
  PromoPermissionSet.Write,
  PromoPermissionSet.Export,
  PromoPermissionSet.ApplyToUser,
  FarePassPermissionSet.View,
  RequestPermissionSet.Estimate,
  RequestPermissionSet.CreateUnmatchedRequest,
  RequestPermissionSet.View,
  RequestPermissionSet.ViewDiscounts,
  RequestPermissionSet.Write,
  RequestPermissionSet.Rematch,
  RequestPermissionSet.ExportRequestRecurrences,
  RequestPermissionSet.EstimateWithOverrides,
  RequestPermissionSet.ViewRequestPredictions,
  UserFleetAgreementPermissionSet.View,
  SimulationPermissionSet.View,
  SimulationPermissionSet.New,
  SimulationPermissionSet.DeleteResults,
  GroupPermissionSet.View,
  GroupPermissionSet.ViewMembership,
  GroupPermissionSet.WriteMembership,
  GroupPermissionSet.ViewCondition,
  GroupPermissionSet.WriteCondition,
  GroupPermissionSet.ImportMembership,
  GroupPermissionSet.ExportMembership,
  ReviewPermissionSet.View,
  ChargePermissionSet.View,
  ChargePermissionSet.Refund,
  PaymentMethodPermissionSet.View,
  PaymentMethodPermissionSet.InitiatePhoneCollection,
  PaymentMethodPermissionSet.Export,
  PaymentMethodPermissionSet.Delete,
  ConnectedAccountPermissionSet.View,
  ConnectedAccountPermissionSet.Delete,
  NotificationSettingPermissionSet.View,
  NotificationSettingPermissionSet.Write,
  BulkMessagePermissionSet.View,
  BulkMessagePermissionSet.Write,
  KelmarReportingPermissionSet.View,
  KelmarReportingPermissionSet.Write,
  KelmarReportingPermissionSet.Delete,
  KelmarReportingPermissionSet.Export,
  AnalyticsPermissionSet.Access,
  OrganizationPermissionSet.ViewOwn,
  OrganizationPermissionSet.ViewConfiguration,
  AdminUserPermissionSet.View,
  WebhookPermissionSet.View,
  WebhookPermissionSet.Write,
  OperationalAlertsPermissionSet.Subscribe,
  EventPermissionSet.View,
];
