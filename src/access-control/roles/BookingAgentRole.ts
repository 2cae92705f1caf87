/*
 * Gathers the entries for looking after riders and their requests. On top of the AdminOperatorRole
 * base it allows changes to rider users, favorite locations, requests, group membership, payment
 * methods, fleet agreements, restrictions, vehicle types and journeys, while drivers, vehicles,
 * services, reviews and charges can only be viewed. OperationsManagerRole spreads this list, and
 * DeveloperRole and AdministratorRole receive it through that role, so an entry added here can
 * widen those three as well. The sizes in PermissionMap.test.ts then change for each of them, not
 * just for bookingAgent.
 */
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { ChargePermissionSet } from '@/access-control/permissionSets/ChargePermissionSet';
import { ConnectedAccountPermissionSet } from '@/access-control/permissionSets/ConnectedAccountPermissionSet';
import { DevicePermissionSet } from '@/access-control/permissionSets/DevicePermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { DutyPermissionSet } from '@/access-control/permissionSets/DutyPermissionSet';
import { EventPermissionSet } from '@/access-control/permissionSets/EventPermissionSet';
import { FarePassPermissionSet } from '@/access-control/permissionSets/FarePassPermissionSet';
import { FavoriteLocationPermissionSet } from '@/access-control/permissionSets/FavoriteLocationPermissionSet';
import { GroupPermissionSet } from '@/access-control/permissionSets/GroupPermissionSet';
import { IvrPermissionSet } from '@/access-control/permissionSets/IvrPermissionSet';
import { JourneyPermissionSet } from '@/access-control/permissionSets/JourneyPermissionSet';
import { OperationalAlertsPermissionSet } from '@/access-control/permissionSets/OperationalAlertsPermissionSet';
import { PaymentMethodPermissionSet } from '@/access-control/permissionSets/PaymentMethodPermissionSet';
import { PaymentMethodTypePermissionSet } from '@/access-control/permissionSets/PaymentMethodTypePermissionSet';
import { PromoPermissionSet } from '@/access-control/permissionSets/PromoPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { ReviewPermissionSet } from '@/access-control/permissionSets/ReviewPermissionSet';
import { RiderDriverRestrictionPermissionSet } from '@/access-control/permissionSets/RiderDriverRestrictionPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { RiderVehicleTypeRestrictionPermissionSet } from '@/access-control/permissionSets/RiderVehicleTypeRestrictionPermissionSet';
import { ServicePermissionSet } from '@/access-control/permissionSets/ServicePermissionSet';
import { UserBanPermissionSet } from '@/access-control/permissionSets/UserBanPermissionSet';
import { UserFleetAgreementPermissionSet } from '@/access-control/permissionSets/UserFleetAgreementPermissionSet';
import { VehiclePermissionSet } from '@/access-control/permissionSets/VehiclePermissionSet';
import { VehicleTypePermissionSet } from '@/access-control/permissionSets/VehicleTypePermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * The 10 base entries and the 59 listed here make 69, all distinct; repeating one that the base
 * already has would raise the total alone and fail the size test. Some actions are split off to
 * other roles: promos can be viewed and applied to a user, but PromoPermissionSet.Write is in
 * FinanceManagerRole, as is ChargePermissionSet.Refund. Fare passes allow NewAllocation here,
 * while EditAllocation is added by OperationsManagerRole, which also adds the import and export of
 * rider users. RequestPermissionSet.Rematch is listed both here and there, hence its count of 2 in
 * operationsManager.
 */
export const BookingAgentRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  DriverUserPermissionSet.View,
  RiderUserPermissionSet.View,
  RiderUserPermissionSet.New,
  RiderUserPermissionSet.Edit,
  RiderUserPermissionSet.Delete,
  RiderUserPermissionSet.SetPhonePin,
  DevicePermissionSet.View,
  UserBanPermissionSet.View,
  IvrPermissionSet.ViewMetrics,
  FavoriteLocationPermissionSet.View,
  FavoriteLocationPermissionSet.Edit,
  FavoriteLocationPermissionSet.Delete,
  VehiclePermissionSet.View,
  DutyPermissionSet.View,
  DutyPermissionSet.ViewVehicleLocation,
  DutyPermissionSet.ViewDriverConversation,
  ServicePermissionSet.View,
  AnnouncementPermissionSet.View,
  PromoPermissionSet.View,
  PromoPermissionSet.ApplyToUser,
  FarePassPermissionSet.View,
  RequestPermissionSet.Estimate,
  RequestPermissionSet.CreateUnmatchedRequest,
  RequestPermissionSet.View,
  RequestPermissionSet.ViewDiscounts,
  RequestPermissionSet.Write,
  RequestPermissionSet.Rematch,
  RequestPermissionSet.ViewRequestPredictions,
  RequestPermissionSet.ViewConstraintOverrides,
  PaymentMethodTypePermissionSet.View,
  GroupPermissionSet.View,
  GroupPermissionSet.ViewMembership,
  GroupPermissionSet.WriteMembership,
  GroupPermissionSet.ViewCondition,
  ReviewPermissionSet.View,
  ChargePermissionSet.View,
  PaymentMethodPermissionSet.View,
  PaymentMethodPermissionSet.CollectDirectly,
  PaymentMethodPermissionSet.InitiatePhoneCollection,
  PaymentMethodPermissionSet.Delete,
  ConnectedAccountPermissionSet.View,
  OperationalAlertsPermissionSet.Subscribe,
  UserFleetAgreementPermissionSet.View,
  UserFleetAgreementPermissionSet.New,
  UserFleetAgreementPermissionSet.Delete,
  EventPermissionSet.View,
  RiderDriverRestrictionPermissionSet.View,
  RiderDriverRestrictionPermissionSet.Create,
  RiderDriverRestrictionPermissionSet.Delete,
  RiderVehicleTypeRestrictionPermissionSet.View,
  RiderVehicleTypeRestrictionPermissionSet.Write,
  RiderVehicleTypeRestrictionPermissionSet.Delete,
  VehicleTypePermissionSet.View,
  VehicleTypePermissionSet.Write,
  VehicleTypePermissionSet.Delete,
  FarePassPermissionSet.NewAllocation,
  JourneyPermissionSet.View,
  JourneyPermissionSet.Write,
];
