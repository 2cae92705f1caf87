/*
 * Spells out the read-only role as one flat list of 39 permission set ids, with no other role
 * spread in. PermissionMap reaches it through HalvicRoles and resolves it under
 * AdminRole.HalvicReadOnly. A viewing id that is added to HalvicOfficeRole or to an administrator
 * role has to be added here too if readers should have it.
 */
import { AdminUserPermissionSet } from '@/access-control/permissionSets/AdminUserPermissionSet';
import { AnalyticsPermissionSet } from '@/access-control/permissionSets/AnalyticsPermissionSet';
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { BulkMessagePermissionSet } from '@/access-control/permissionSets/BulkMessagePermissionSet';
import { ChargePermissionSet } from '@/access-control/permissionSets/ChargePermissionSet';
import { ConnectedAccountPermissionSet } from '@/access-control/permissionSets/ConnectedAccountPermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { DutyPermissionSet } from '@/access-control/permissionSets/DutyPermissionSet';
import { DutyRequestOfferPermissionSet } from '@/access-control/permissionSets/DutyRequestOfferPermissionSet';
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
import type { RBACRole } from '@/access-control/roles/RBACRole';

/**
 * Not all ids are View: the role can also export riders, drivers, promos, payment methods and
 * Kelmar reports, estimate requests, open analytics and subscribe to operational alerts. Some
 * viewing ids of HalvicOfficeRole are not part of it, namely those for driver conversations, group
 * conditions, request predictions and webhooks. The other way round,
 * DutyRequestOfferPermissionSet.View stands here and not in the office role, so neither list
 * contains the other. Before adding an id, check in PermissionSets what it brings, since nothing
 * in this list keeps a writing permission out.
 */
export const HalvicReadOnlyRole: RBACRole = [
  UserOwnPermissionSet.Admin,
  UserOwnPermissionSet.User,
  RiderUserPermissionSet.View,
  RiderUserPermissionSet.Export,
  DriverUserPermissionSet.View,
  DriverUserPermissionSet.Export,
  UserBanPermissionSet.View,
  FavoriteLocationPermissionSet.View,
  VehiclePermissionSet.View,
  DutyPermissionSet.View,
  DutyPermissionSet.ViewVehicleLocation,
  ServicePermissionSet.View,
  AnnouncementPermissionSet.View,
  PromoPermissionSet.View,
  PromoPermissionSet.Export,
  FarePassPermissionSet.View,
  RequestPermissionSet.Estimate,
  RequestPermissionSet.View,
  RequestPermissionSet.ViewDiscounts,
  UserFleetAgreementPermissionSet.View,
  DutyRequestOfferPermissionSet.View,
  SimulationPermissionSet.View,
  GroupPermissionSet.View,
  GroupPermissionSet.ViewMembership,
  ReviewPermissionSet.View,
  ChargePermissionSet.View,
  PaymentMethodPermissionSet.View,
  PaymentMethodPermissionSet.Export,
  ConnectedAccountPermissionSet.View,
  NotificationSettingPermissionSet.View,
  BulkMessagePermissionSet.View,
  KelmarReportingPermissionSet.View,
  KelmarReportingPermissionSet.Export,
  AnalyticsPermissionSet.Access,
  OrganizationPermissionSet.ViewOwn,
  OrganizationPermissionSet.ViewConfiguration,
  AdminUserPermissionSet.View,
  OperationalAlertsPermissionSet.Subscribe,
  EventPermissionSet.View,
];
