/*
 * Builds the largest role in the size test by joining four whole roles and then adding entries of
 * its own. OperationsManagerRole already carries BookingAgentRole and SchedulerRole, so lower
 * roles arrive nested and the AdminOperatorRole base comes in repeatedly. Nothing is merged: the
 * spreads keep order and repeats, and PermissionMap.test.ts pins both the total and the distinct
 * count. The spreads run when the module loads, so the imported roles must be built by then; a
 * role spread here must not import this one back.
 */
import { AdminUserPermissionSet } from '@/access-control/permissionSets/AdminUserPermissionSet';
import { AiAgentPermissionSet } from '@/access-control/permissionSets/AiAgentPermissionSet';
import { AnalyticsPermissionSet } from '@/access-control/permissionSets/AnalyticsPermissionSet';
import { AnnouncementPermissionSet } from '@/access-control/permissionSets/AnnouncementPermissionSet';
import { ApiKeyPermissionSet } from '@/access-control/permissionSets/ApiKeyPermissionSet';
import { AppPermissionSet } from '@/access-control/permissionSets/AppPermissionSet';
import { AuthorizationGroupPermissionSet } from '@/access-control/permissionSets/AuthorizationGroupPermissionSet';
import { CancellationReasonPermissionSet } from '@/access-control/permissionSets/CancellationReasonPermissionSet';
import { NylasAdminGrantPermissionSet } from '@/access-control/permissionSets/caseManagementPermissionSets';
import { DataRetentionSchedulePermissionSet } from '@/access-control/permissionSets/DataRetentionSchedulePermissionSet';
import { DutyPermissionSet } from '@/access-control/permissionSets/DutyPermissionSet';
import { IvrPermissionSet } from '@/access-control/permissionSets/IvrPermissionSet';
import { KelmarReportingPermissionSet } from '@/access-control/permissionSets/KelmarReportingPermissionSet';
import { MatchingOutcomePermissionSet } from '@/access-control/permissionSets/MatchingOutcomePermissionSet';
import { OrganizationPermissionSet } from '@/access-control/permissionSets/OrganizationPermissionSet';
import { PaymentMethodTypePermissionSet } from '@/access-control/permissionSets/PaymentMethodTypePermissionSet';
import { PlenroPermissionSet } from '@/access-control/permissionSets/PlenroPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { RiderOnboardingFlowPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { SimulationPermissionSet } from '@/access-control/permissionSets/SimulationPermissionSet';
import { UserFleetAgreementPermissionSet } from '@/access-control/permissionSets/UserFleetAgreementPermissionSet';
import { VehiclePermissionSet } from '@/access-control/permissionSets/VehiclePermissionSet';
import { WebhookPermissionSet } from '@/access-control/permissionSets/WebhookPermissionSet';
import { WorkflowPermissionSet } from '@/access-control/permissionSets/WorkflowPermissionSet';
import { AccessToVantorRole } from './AccessToVantorRole';
import { FinanceManagerRole } from './FinanceManagerRole';
import { OperationsManagerRole } from './OperationsManagerRole';
import type { RBACRole } from './RBACRole';
import { ServicePlannerRole } from './ServicePlannerRole';

/**
 * The total is 136 from operations, 21 from planning, 40 from finance, 47 from Vantor access and
 * 49 listed here: 293, of which 177 are distinct. 'rider' comes 6 times, 3 through operations and
 * once through each other spread, so dropping one source does not withdraw it.
 * AdminUserPermissionSet.View is listed again although the base has it, which lifts
 * 'admin_user_view' from 5 to 6. Before removing a right, look for it in the spread roles too:
 * RequestPermissionSet.ViewDailyCounts, for one, would still come from the base.
 */
export const AdministratorRole: RBACRole = [
  ...OperationsManagerRole,
  ...ServicePlannerRole,
  ...FinanceManagerRole,
  ...AccessToVantorRole,
  AnalyticsPermissionSet.Access,
  KelmarReportingPermissionSet.View,
  KelmarReportingPermissionSet.Write,
  KelmarReportingPermissionSet.Delete,
  KelmarReportingPermissionSet.Export,
  PlenroPermissionSet.Access,
  DataRetentionSchedulePermissionSet.View,
  DataRetentionSchedulePermissionSet.Write,
  OrganizationPermissionSet.WriteCustomSchemas,
  OrganizationPermissionSet.EditOwn,
  AdminUserPermissionSet.View,
  AdminUserPermissionSet.Edit,
  AdminUserPermissionSet.New,
  AdminUserPermissionSet.Delete,
  AdminUserPermissionSet.Import,
  NylasAdminGrantPermissionSet.Write,
  SimulationPermissionSet.View,
  ApiKeyPermissionSet.View,
  ApiKeyPermissionSet.Write,
  ApiKeyPermissionSet.Delete,
  WebhookPermissionSet.View,
  WebhookPermissionSet.Write,
  AnnouncementPermissionSet.Write,
  PaymentMethodTypePermissionSet.View,
  PaymentMethodTypePermissionSet.Write,
  RiderOnboardingFlowPermissionSet.Write,
  ApiKeyPermissionSet.KeyUser,
  AppPermissionSet.View,
  AppPermissionSet.AppInstallationView,
  AppPermissionSet.AppInstallationManage,
  UserFleetAgreementPermissionSet.DeleteAll,
  RequestPermissionSet.ViewDailyCounts,
  MatchingOutcomePermissionSet.View,
  DutyPermissionSet.CompleteSlot,
  IvrPermissionSet.ViewMetrics,
  RequestPermissionSet.CreateUnmatchedRequest,
  VehiclePermissionSet.ManageInspection,
  VehiclePermissionSet.ViewInspection,
  WorkflowPermissionSet.View,
  WorkflowPermissionSet.Write,
  WorkflowPermissionSet.Delete,
  AiAgentPermissionSet.View,
  AiAgentPermissionSet.Write,
  AuthorizationGroupPermissionSet.View,
  AuthorizationGroupPermissionSet.Write,
  AuthorizationGroupPermissionSet.Delete,
  CancellationReasonPermissionSet.View,
  CancellationReasonPermissionSet.Write,
  CancellationReasonPermissionSet.Delete,
];
