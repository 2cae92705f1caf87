/*
 * Collects the groupings of the separate areas into one list and derives from it flat tables for
 * code that knows a set only by its id. Data flows one way: each area module builds its grouping,
 * the list names it, and the constants after the list are computed from it once, as the module
 * loads. A new grouping must be both imported and listed, or its ids turn up in none of the
 * results. The Nylas grouping is handed to `PermissionSets` separately. Since the ids of all areas
 * end up as keys of one table, they must differ across areas, not just within one.
 */
import { lookupTable } from '@/access-control/lookupTable';
import type { PermissionType } from '@/access-control/permissions/PermissionType';
import { adminUserPermissionSetGrouping } from './AdminUserPermissionSet';
import { aiAgentPermissionSetGrouping } from './AiAgentPermissionSet';
import { analyticsPermissionSetGrouping } from './AnalyticsPermissionSet';
import { announcementPermissionSetGrouping } from './AnnouncementPermissionSet';
import { apiKeyPermissionSetGrouping } from './ApiKeyPermissionSet';
import { appPermissionSetGrouping } from './AppPermissionSet';
import { authorizationGroupPermissionSetGrouping } from './AuthorizationGroupPermissionSet';
import { bulkMessagePermissionSetGrouping } from './BulkMessagePermissionSet';
import { cancellationReasonPermissionSetGrouping } from './CancellationReasonPermissionSet';
import {
  casePermissionSetGrouping,
  caseTypePermissionSetGrouping,
  formPermissionSetGrouping,
  letterPermissionSetGrouping,
  nylasAdminGrantPermissionSetGrouping,
} from './caseManagementPermissionSets';
import { chargePermissionSetGrouping } from './ChargePermissionSet';
import { connectedAccountPermissionSetGrouping } from './ConnectedAccountPermissionSet';
import { dataRetentionSchedulePermissionSetGrouping } from './DataRetentionSchedulePermissionSet';
import { devicePermissionSetGrouping } from './DevicePermissionSet';
import { driverPermissionSetGrouping } from './DriverPermissionSet';
import { driverUserPermissionSetGrouping } from './DriverUserPermissionSet';
import { dutyPermissionSetGrouping } from './DutyPermissionSet';
import { dutyRequestOfferPermissionSetGrouping } from './DutyRequestOfferPermissionSet';
import { eventPermissionSetGrouping } from './EventPermissionSet';
import { farePassPermissionSetGrouping } from './FarePassPermissionSet';
import { favoriteLocationPermissionSetGrouping } from './FavoriteLocationPermissionSet';
import { groupPermissionSetGrouping } from './GroupPermissionSet';
import { ivrPermissionSetGrouping } from './IvrPermissionSet';
import { journeyPermissionSetGrouping } from './JourneyPermissionSet';
import { kelmarPermissionSetGrouping } from './KelmarPermissionSet';
import { kelmarReportingPermissionSetGrouping } from './KelmarReportingPermissionSet';
import { matchingOutcomePermissionSetGrouping } from './MatchingOutcomePermissionSet';
import { notificationSettingPermissionSetGrouping } from './NotificationSettingPermissionSet';
import { operationalAlertsPermissionSetGrouping } from './OperationalAlertsPermissionSet';
import { organizationPermissionSetGrouping } from './OrganizationPermissionSet';
import { paymentMethodPermissionSetGrouping } from './PaymentMethodPermissionSet';
import { paymentMethodTypePermissionSetGrouping } from './PaymentMethodTypePermissionSet';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { plenroPermissionSetGrouping } from './PlenroPermissionSet';
import { promoPermissionSetGrouping } from './PromoPermissionSet';
import { requestPermissionSetGrouping } from './RequestPermissionSet';
import { reviewPermissionSetGrouping } from './ReviewPermissionSet';
import { riderDriverRestrictionPermissionSetGrouping } from './RiderDriverRestrictionPermissionSet';
import {
  riderOnboardingFlowPermissionSetGrouping,
  riderPermissionSetGrouping,
} from './riderPermissionSets';
import { riderUserPermissionSetGrouping } from './RiderUserPermissionSet';
import { riderVehicleTypeRestrictionPermissionSetGrouping } from './RiderVehicleTypeRestrictionPermissionSet';
import { servicePermissionSetGrouping } from './ServicePermissionSet';
import { simulationPermissionSetGrouping } from './SimulationPermissionSet';
import { ticketPermissionSetGrouping } from './TicketPermissionSet';
import { tipPermissionSetGrouping } from './TipPermissionSet';
import { userBanPermissionSetGrouping } from './UserBanPermissionSet';
import { userFleetAgreementPermissionSetGrouping } from './UserFleetAgreementPermissionSet';
import { userOwnPermissionSetGrouping } from './UserOwnPermissionSet';
import { vantorReportingPermissionSetGrouping } from './VantorReportingPermissionSet';
import { vehiclePermissionSetGrouping } from './VehiclePermissionSet';
import { vehicleTypePermissionSetGrouping } from './VehicleTypePermissionSet';
import { webhookPermissionSetGrouping } from './WebhookPermissionSet';
import { workflowPermissionSetGrouping } from './WorkflowPermissionSet';

/** All groupings but that of the Nylas admin grants, whose sets are known to `PermissionSets` alone. */
export const permissionSetGroupings: readonly PermissionSetGrouping[] = [
  adminUserPermissionSetGrouping,
  aiAgentPermissionSetGrouping,
  analyticsPermissionSetGrouping,
  announcementPermissionSetGrouping,
  apiKeyPermissionSetGrouping,
  appPermissionSetGrouping,
  authorizationGroupPermissionSetGrouping,
  bulkMessagePermissionSetGrouping,
  cancellationReasonPermissionSetGrouping,
  casePermissionSetGrouping,
  caseTypePermissionSetGrouping,
  chargePermissionSetGrouping,
  connectedAccountPermissionSetGrouping,
  dataRetentionSchedulePermissionSetGrouping,
  devicePermissionSetGrouping,
  driverPermissionSetGrouping,
  driverUserPermissionSetGrouping,
  dutyPermissionSetGrouping,
  dutyRequestOfferPermissionSetGrouping,
  vantorReportingPermissionSetGrouping,
  eventPermissionSetGrouping,
  farePassPermissionSetGrouping,
  favoriteLocationPermissionSetGrouping,
  formPermissionSetGrouping,
  ivrPermissionSetGrouping,
  journeyPermissionSetGrouping,
  riderPermissionSetGrouping,
  groupPermissionSetGrouping,
  kelmarPermissionSetGrouping,
  kelmarReportingPermissionSetGrouping,
  letterPermissionSetGrouping,
  matchingOutcomePermissionSetGrouping,
  notificationSettingPermissionSetGrouping,
  operationalAlertsPermissionSetGrouping,
  organizationPermissionSetGrouping,
  paymentMethodPermissionSetGrouping,
  paymentMethodTypePermissionSetGrouping,
  promoPermissionSetGrouping,
  plenroPermissionSetGrouping,
  requestPermissionSetGrouping,
  reviewPermissionSetGrouping,
  riderDriverRestrictionPermissionSetGrouping,
  riderOnboardingFlowPermissionSetGrouping,
  riderVehicleTypeRestrictionPermissionSetGrouping,
  riderUserPermissionSetGrouping,
  servicePermissionSetGrouping,
  simulationPermissionSetGrouping,
  ticketPermissionSetGrouping,
  tipPermissionSetGrouping,
  userBanPermissionSetGrouping,
  userFleetAgreementPermissionSetGrouping,
  userOwnPermissionSetGrouping,
  vehiclePermissionSetGrouping,
  vehicleTypePermissionSetGrouping,
  webhookPermissionSetGrouping,
  workflowPermissionSetGrouping,
];

/** What each permission set grants, by the set's id. */
export const PermissionSets: Readonly<Record<string, readonly PermissionType[]>> = lookupTable(
  ...permissionSetGroupings.map(({ active }) => active),
  nylasAdminGrantPermissionSetGrouping.active,
);

/**
 * Ids of the deprecated sets, joined in the order of the groupings and, within a grouping, in its
 * own order. `flatMap` removes one level of nesting, so a grouping with an empty list adds
 * nothing, and an id named twice would appear twice. Deprecating a set here does not take it out
 * of `PermissionSets`: that table is built from `active` alone, so the id resolves there as long
 * as its `active` entry stays. The Nylas grouping is not in the source list, so an id in its
 * `deprecated` array would not show up here.
 */
export const DeprecatedPermissionSets: readonly string[] = permissionSetGroupings.flatMap(
  ({ deprecated }) => deprecated,
);

/**
 * Ids that may not be handed out singly, gathered in the same way. The request grouping, for
 * example, adds `request_manual_intervention_sales_info`, and the own-user grouping, which comes
 * later in the list, adds `user_own_rider` and then `user_own_driver`. These ids keep their
 * entries in `PermissionSets`, so a role holding one can still be resolved to its permissions.
 * This is a plain list and blocks nothing by itself: code that assigns sets has to consult it. The
 * elements are typed as `string`, so the compiler will not notice a comparison with a misspelt id.
 */
export const UnAssignablePermissionSets: readonly string[] = permissionSetGroupings.flatMap(
  ({ unAssignablePermissionSets }) => unAssignablePermissionSets,
);
