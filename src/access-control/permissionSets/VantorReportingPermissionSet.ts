/*
 * Defines the sets for report templates and the exports made from them. The sets are keyed by id
 * under `active` and reach the shared tables through the grouping list, where this area stands
 * among the entries for duties and events.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const VantorReportingPermissionSet = {
  View: 'vantor_reporting_view',
  Write: 'vantor_reporting_write',
  Delete: 'vantor_reporting_delete',
  Export: 'vantor_reporting_export',
} as const;
/**
 * Union of the four ids, used as the type argument of the grouping.
 */
export type VantorReportingPermissionSet =
  (typeof VantorReportingPermissionSet)[keyof typeof VantorReportingPermissionSet];

/**
 * `View` reaches well beyond `GET_ANY_REPORT_TEMPLATE`: it also grants read access to cases,
 * forms, letters, files and custom fields, so giving it to a role opens that data too. The other
 * sets carry none of these reads. `Export` covers the case, activity log and data retention
 * reports besides the templates.
 */
export const vantorReportingPermissionSetGrouping: PermissionSetGrouping<VantorReportingPermissionSet> =
  {
    key: PermissionSetGroupingKey.VantorReporting,
    active: lookupTable({
      [VantorReportingPermissionSet.View]: [
        PermissionType.GET_ANY_REPORT_TEMPLATE,
        PermissionType.GET_ANY_CASE,
        PermissionType.LIST_ANY_CUSTOM_FIELD,
        PermissionType.GET_ANY_FILE,
        PermissionType.LIST_ANY_CASE_STATUS,
        PermissionType.GET_ANY_CASE_FORM,
        PermissionType.GET_ANY_CASE_TYPE,
        PermissionType.LIST_ANY_CASE_TYPE,
        PermissionType.GET_ANY_CASE_LETTER,
        PermissionType.GET_ANY_FORM,
        PermissionType.GET_ANY_FORM_CONTENT,
        PermissionType.LIST_ANY_FORM_CONTENT,
        PermissionType.GET_ANY_LETTER,
      ],
      [VantorReportingPermissionSet.Write]: [PermissionType.WRITE_ANY_REPORT_TEMPLATE],
      [VantorReportingPermissionSet.Delete]: [PermissionType.DELETE_ANY_REPORT_TEMPLATE],
      [VantorReportingPermissionSet.Export]: [
        PermissionType.EXPORT_ANY_REPORT_TEMPLATE,
        PermissionType.EXPORT_ANY_ALL_CASES_REPORT,
        PermissionType.EXPORT_ANY_CASE_ACTIVITY_LOG_REPORT,
        PermissionType.EXPORT_ANY_DATA_RETENTION_REPORT,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
