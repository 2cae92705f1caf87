/*
 * Brings the reports together: it names the report types, assigns types to products, and maps
 * every type to its list of column names. The column lists are read from the report modules at
 * load time, so those modules must not import values back from here. A new report type needs a
 * column entry and, if a product should offer it, a place in that product's array.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllCasesReportColumnNames } from './AllCasesReport';
import { CaseActivityLogReportColumnNames } from './CaseActivityLogReport';
import { CaseTypeReportColumnNames } from './CaseTypeReport';
import { DataRetentionReportColumnNames } from './DataRetentionReport';
import { DriverReportColumnNames } from './DriverReport';
import { FleetNTDReportColumnNames, ServiceNTDReportColumnNames } from './NTDReports';
import { OpenFleetReportColumnNames } from './OpenFleetReport';
import { RidershipReportColumnNames } from './RidershipReport';

export const ReportType = {
  Ridership: 'ridership',
  Driver: 'driver',
  ServiceNTD: 'serviceNTD',
  FleetNTD: 'fleetNTD',
  AllCases: 'allCases',
  CaseActivityLog: 'caseActivityLog',
  OpenFleetReport: 'openFleetReport',
  DataRetention: 'dataRetention',
  CaseType: 'caseType',
} as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];

/**
 * Its 'dataRetention' string is identical to the one in ReportType, so the bare string does not
 * reveal which of the two is meant.
 */
export const ReportGroup = {
  Service: 'service',
  Fleet: 'fleet',
  ReportTemplate: 'reportTemplate',
  DataRetention: 'dataRetention',
} as const;
export type ReportGroup = (typeof ReportGroup)[keyof typeof ReportGroup];

export const ReportProduct = {
  Kelmar: 'kelmar',
  Vantor: 'vantor',
} as const;
export type ReportProduct = (typeof ReportProduct)[keyof typeof ReportProduct];

/**
 * The annotation checks that each element is a valid report type but not that the list is
 * complete, so a new type has to be added by hand.
 */
export const KelmarReportTypes: readonly ReportType[] = [
  ReportType.Ridership,
  ReportType.Driver,
  ReportType.ServiceNTD,
  ReportType.FleetNTD,
];

export const VantorReportTypes: readonly ReportType[] = [
  ReportType.AllCases,
  ReportType.CaseActivityLog,
  ReportType.DataRetention,
  ReportType.CaseType,
];

/**
 * Record requires an entry for every product, so extending ReportProduct also calls for a type
 * list here.
 */
export const ProductReportTypeMap: Readonly<Record<ReportProduct, readonly ReportType[]>> =
  lookupTable({
    [ReportProduct.Kelmar]: KelmarReportTypes,
    [ReportProduct.Vantor]: VantorReportTypes,
  });

/**
 * Record requires a column list for every report type. The annotation also widens the column names
 * to string, so readers of this map lose the literal types.
 */
export const ReportTypesAndColumns: Readonly<Record<ReportType, readonly string[]>> = lookupTable({
  [ReportType.Ridership]: RidershipReportColumnNames,
  [ReportType.Driver]: DriverReportColumnNames,
  [ReportType.ServiceNTD]: ServiceNTDReportColumnNames,
  [ReportType.FleetNTD]: FleetNTDReportColumnNames,
  [ReportType.AllCases]: AllCasesReportColumnNames,
  [ReportType.CaseActivityLog]: CaseActivityLogReportColumnNames,
  [ReportType.OpenFleetReport]: OpenFleetReportColumnNames,
  [ReportType.DataRetention]: DataRetentionReportColumnNames,
  [ReportType.CaseType]: CaseTypeReportColumnNames,
});
