/*
 * Divides access to ride requests into narrow sets, from estimating through viewing and writing to
 * correcting a request by hand. The id constant is the source for the union type, for the computed
 * keys of `active` and for the entry in `unAssignablePermissionSets`. No permission occurs in two
 * of these sets, so a role needs every set whose actions it uses, and removing one set never
 * leaves its permissions behind through another set of this grouping.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/**
 * The values, not the property names, are the keys of the merged table: `CreateUnmatchedRequest`,
 * for instance, is found there as `request_create_unmatched`.
 */
export const RequestPermissionSet = {
  Estimate: 'request_estimate',
  EstimateWithOverrides: 'request_estimate_with_overrides',
  CreateUnmatchedRequest: 'request_create_unmatched',
  View: 'request_view',
  ViewDiscounts: 'request_view_discounts',
  ViewRequestPredictions: 'request_view_request_predictions',
  ViewConstraintOverrides: 'request_view_constraint_overrides',
  ViewDailyCounts: 'request_view_daily_counts',
  Write: 'request_write',
  Rematch: 'request_rematch',
  ManualIntervention: 'request_manual_intervention',
  ManualInterventionSalesInfo: 'request_manual_intervention_sales_info',
  ExportRequestRecurrences: 'request_export_request_recurrences',
} as const;
/**
 * Adding an id to the constant widens this union, and the type of `active` then asks for an entry
 * under the new id.
 */
export type RequestPermissionSet = (typeof RequestPermissionSet)[keyof typeof RequestPermissionSet];

/**
 * Some neighbouring actions are split in ways that are easy to miss. Cancelling a request belongs
 * to `Write`, while reversing a cancellation belongs to `ManualIntervention`. Unmatching and
 * forcing a match are manual interventions too, but a rematch has its own set. `View` covers
 * reading recurrences and `Write` importing them, yet exporting them takes
 * `ExportRequestRecurrences`. `ManualInterventionSalesInfo` is the one set here that is not
 * assigned singly; it still needs its `active` entry, since that is where its permission is looked
 * up.
 */
export const requestPermissionSetGrouping: PermissionSetGrouping<RequestPermissionSet> = {
  key: PermissionSetGroupingKey.Request,
  active: lookupTable({
    [RequestPermissionSet.Estimate]: [
      PermissionType.GET_ESTIMATE_SERVICES,
      PermissionType.GET_ESTIMATE_SERVICES_FROM,
      PermissionType.GET_ESTIMATE_SERVICES_TO,
      PermissionType.GET_SERVICE_AVAILABILITY,
      PermissionType.GET_ANY_ESTIMATE_REQUEST,
    ],
    [RequestPermissionSet.EstimateWithOverrides]: [
      PermissionType.GET_ANY_ESTIMATE_REQUEST_WITH_OVERRIDES,
    ],
    [RequestPermissionSet.CreateUnmatchedRequest]: [
      PermissionType.CAN_CREATE_ANY_UNMATCHED_REQUEST,
    ],
    [RequestPermissionSet.View]: [
      PermissionType.LIST_ANY_REQUEST,
      PermissionType.GET_ANY_REQUEST,
      PermissionType.GET_ANY_REQUEST_VEHICLE,
      PermissionType.GET_ANY_REQUEST_SLOTS,
      PermissionType.GET_ANY_LAST_REQUEST_VL,
      PermissionType.GET_ANY_REQUEST_RECURRENCE,
      PermissionType.GET_ANY_REQUEST_INSIGHTS,
      PermissionType.LIST_ANY_OPEN_FLEET_RECEIPT,
      PermissionType.GET_ANY_OPEN_FLEET_RECEIPT,
      PermissionType.GET_ANY_REQUEST_PAYMENT_OPTIONS,
    ],
    [RequestPermissionSet.ViewDiscounts]: [PermissionType.LIST_ANY_FARE_REDEMPTION],
    [RequestPermissionSet.Write]: [
      PermissionType.POST_ANY_REQUEST,
      PermissionType.PATCH_ANY_REQUEST,
      PermissionType.IMPORT_ANY_REQUEST,
      PermissionType.POST_ANY_REQUEST_CANCELLATION,
      PermissionType.WRITE_ANY_REQUEST_RECURRENCE,
      PermissionType.IMPORT_ANY_REQUEST_RECURRENCE,
      PermissionType.POST_ANY_REQUEST_FARE_ESTIMATE,
      PermissionType.GET_GEOCODE,
    ],
    [RequestPermissionSet.Rematch]: [PermissionType.POST_ANY_REQUEST_REMATCH],
    [RequestPermissionSet.ManualIntervention]: [
      PermissionType.POST_ANY_REQUEST_NO_SHOW_REVERSAL,
      PermissionType.POST_ANY_REQUEST_EDIT_DROPOFF,
      PermissionType.POST_ANY_REQUEST_UNMATCH,
      PermissionType.POST_ANY_REQUEST_REVERSE_PICKUP,
      PermissionType.POST_ANY_REQUEST_REVERSE_DROPOFF,
      PermissionType.POST_ANY_REQUEST_FORCE_MATCH,
      PermissionType.COMPLETE_ANY_SLOT,
      PermissionType.POST_ANY_REQUEST_REVERSE_CANCELLATION,
    ],
    [RequestPermissionSet.ManualInterventionSalesInfo]: [
      PermissionType.POST_ANY_QUIBBO_CREATE_LEAD_SCHEDULER,
    ],
    [RequestPermissionSet.ExportRequestRecurrences]: [PermissionType.EXPORT_ANY_REQUEST_RECURRENCE],
    [RequestPermissionSet.ViewRequestPredictions]: [PermissionType.GET_ANY_REQUEST_PREDICTIONS],
    [RequestPermissionSet.ViewConstraintOverrides]: [
      PermissionType.GET_ANY_CONSTRAINT_OVERRIDE_ACTION,
      PermissionType.GET_ANY_REQUEST_CONSTRAINT_OVERRIDE,
    ],
    [RequestPermissionSet.ViewDailyCounts]: [PermissionType.GET_ANY_DAILY_REQUEST_COUNTS],
  }),
  deprecated: [],
  unAssignablePermissionSets: [RequestPermissionSet.ManualInterventionSalesInfo],
};
