/*
 * Defines the view, write, delete and export permission sets for reporting, covering report jobs,
 * report templates and several exports.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const KelmarReportingPermissionSet = {
  View: 'kelmar_reporting_view',
  Write: 'kelmar_reporting_write',
  Delete: 'kelmar_reporting_delete',
  Export: 'kelmar_reporting_export',
} as const;
export type KelmarReportingPermissionSet =
  (typeof KelmarReportingPermissionSet)[keyof typeof KelmarReportingPermissionSet];

/**
 * View also lists services and fleets, so a report viewer gets those two LIST permissions without
 * holding any service or fleet set. Write starts report jobs and saves templates, but removing a
 * template needs Delete. Export gathers the separate report exports and also
 * LIST_ANY_OPEN_FLEET_RECEIPT, which is a LIST permission that View does not include.
 */
export const kelmarReportingPermissionSetGrouping: PermissionSetGrouping<KelmarReportingPermissionSet> =
  {
    key: PermissionSetGroupingKey.KelmarReporting,
    active: lookupTable({
      [KelmarReportingPermissionSet.View]: [
        PermissionType.GET_ANY_SORVIL_REPORT_JOB,
        PermissionType.LIST_ANY_SERVICE,
        PermissionType.LIST_ANY_FLEET,
        PermissionType.GET_ANY_REPORT_TEMPLATE,
      ],
      [KelmarReportingPermissionSet.Write]: [
        PermissionType.POST_ANY_SORVIL_REPORT_JOB,
        PermissionType.WRITE_ANY_REPORT_TEMPLATE,
      ],
      [KelmarReportingPermissionSet.Delete]: [PermissionType.DELETE_ANY_REPORT_TEMPLATE],
      [KelmarReportingPermissionSet.Export]: [
        PermissionType.EXPORT_ANY_REPORT_TEMPLATE,
        PermissionType.EXPORT_ANY_RIDERSHIP_REPORT,
        PermissionType.EXPORT_ANY_DRIVER_REPORT,
        PermissionType.EXPORT_ANY_NTD_REPORT,
        PermissionType.LIST_ANY_OPEN_FLEET_RECEIPT,
        PermissionType.EXPORT_ANY_DATA_RETENTION_REPORT,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
