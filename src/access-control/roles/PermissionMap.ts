/*
 * Ties role ids to what they grant, in two tables built once while the module loads. The first
 * holds a role's entries as its own module lists them, a mix of permission set ids and single
 * permissions. The second runs those entries through convertRBACRoleToPermissionType and keeps the
 * same role ids as keys, so it has to be built after the first. An entry that the converter can't
 * resolve throws during that build, so importing this module fails, rather than a later check of
 * some role. Changing a role means editing its module; both tables follow from it.
 */
import { lookupTable } from '@/access-control/lookupTable';
import type { PermissionType } from '@/access-control/permissions/PermissionType';
import { AccessToAnalyticsRole } from './AccessToAnalyticsRole';
import { AccessToKelmarReportsRole } from './AccessToKelmarReportsRole';
import { AccessToPlenroRole } from './AccessToPlenroRole';
import { AccessToVantorReportsRole } from './AccessToVantorReportsRole';
import { AccessToVantorRole } from './AccessToVantorRole';
import { AdministratorRole } from './AdministratorRole';
import { AdminRole } from './AdminRole';
import { BookingAgentRole } from './BookingAgentRole';
import { convertRBACRoleToPermissionType } from './convertRBACRoleToPermissionType';
import { DefaultSuperAdminRole } from './DefaultSuperAdminRole';
import { DeveloperRole } from './DeveloperRole';
import { DriverRole } from './DriverRole';
import { EngineeringLeadRole } from './EngineeringLeadRole';
import { FinanceManagerRole } from './FinanceManagerRole';
import * as HalvicRoles from './halvic/HalvicRoles';
import { OperationsManagerRole } from './OperationsManagerRole';
import { PartnerSuccessRole } from './PartnerSuccessRole';
import type { RBACRole } from './RBACRole';
import { RiderRole } from './RiderRole';
import { RootSuperAdminRole } from './RootSuperAdminRole';
import { SchedulerRole } from './SchedulerRole';
import { ServicePlannerRole } from './ServicePlannerRole';
import { SiteReliabilityEngineerRole } from './SiteReliabilityEngineerRole';
import { SuperAdminRole } from './SuperAdminRole';
import { TestSuperAdminRole } from './TestSuperAdminRole';
import { UserOnlyTokenRole } from './UserOnlyTokenRole';
import { VirtualRole } from './VirtualRole';

/**
 * The union of the ids from the three role enumerations. As the key of the Record below, it makes
 * the compiler refuse the table when one of these ids has no entry, so a new id needs a role here
 * before the code builds. That check works at the definition alone: both exported tables are typed
 * with plain string keys, so a lookup by a name that isn't a role id compiles as well.
 */
type RoleIdentifier = AdminRole | SuperAdminRole | VirtualRole;

/** The permission sets and single permissions that a role is made of. */
export const RBACPermissionMap: Readonly<Record<string, RBACRole>> = lookupTable<
  Record<RoleIdentifier, RBACRole>
>({
  [AdminRole.Administrator]: AdministratorRole,
  [AdminRole.Scheduler]: SchedulerRole,
  [AdminRole.BookingAgent]: BookingAgentRole,
  [AdminRole.OperationsManager]: OperationsManagerRole,
  [AdminRole.FinanceManager]: FinanceManagerRole,
  [AdminRole.ServicePlanner]: ServicePlannerRole,
  [AdminRole.AccessToKelmarReports]: AccessToKelmarReportsRole,
  [AdminRole.AccessToVantorReports]: AccessToVantorReportsRole,
  [AdminRole.AccessToAnalytics]: AccessToAnalyticsRole,
  [AdminRole.AccessToPlenro]: AccessToPlenroRole,
  [AdminRole.AccessToVantor]: AccessToVantorRole,
  [AdminRole.Developer]: DeveloperRole,
  [SuperAdminRole.Root]: RootSuperAdminRole,
  [SuperAdminRole.SiteReliabilityEngineer]: SiteReliabilityEngineerRole,
  [SuperAdminRole.EngineeringLead]: EngineeringLeadRole,
  [SuperAdminRole.PartnerSuccess]: PartnerSuccessRole,
  [SuperAdminRole.Default]: DefaultSuperAdminRole,
  [SuperAdminRole.Testing]: TestSuperAdminRole,
  [VirtualRole.Driver]: DriverRole,
  [VirtualRole.Rider]: RiderRole,
  [VirtualRole.UserOnlyToken]: UserOnlyTokenRole,
  [AdminRole.HalvicCallCenter]: HalvicRoles.HalvicCallCenterRole,
  [AdminRole.HalvicOffice]: HalvicRoles.HalvicOfficeRole,
  [AdminRole.HalvicReadOnly]: HalvicRoles.HalvicReadOnlyRole,
  [AdminRole.HalvicServiceCoordinator]: HalvicRoles.HalvicServiceCoordinatorRole,
  [AdminRole.HalvicServiceProvider]: HalvicRoles.HalvicServiceProviderRole,
  [AdminRole.HalvicSuperUser]: HalvicRoles.HalvicSuperUserRole,
});

/** Every permission that a role grants. */
export const PermissionMap: Readonly<Record<string, readonly PermissionType[]>> = lookupTable(
  Object.fromEntries(
    Object.entries(RBACPermissionMap).map(([role, entries]) => [
      role,
      convertRBACRoleToPermissionType(entries),
    ]),
  ),
);
