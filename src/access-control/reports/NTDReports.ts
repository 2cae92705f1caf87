/*
 * Describes two NTD reports, one by fleet and one by service, from shared column objects. Both use
 * the request columns and the date, while the fleet report adds the duty columns. Each report has
 * its own table, from which its model and column lists are derived.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

/**
 * Used by the fleet table alone, so a column added here does not reach the service report. Keys
 * are case-sensitive, and actualVehicleDistanceM is spelled exactly like its value.
 */
export const NTDReportDutyColumns = {
  ScheduledVehicleHourS: 'scheduledVehicleHourS',
  ActualVehicleHourS: 'actualVehicleHourS',
  actualVehicleDistanceM: 'actualVehicleDistanceM',
  RevenueHourS: 'revenueHourS',
  RevenueDistanceM: 'revenueDistanceM',
  TotalBreakLengthS: 'totalBreakLengthS',
  TotalBreakDistanceM: 'totalBreakDistanceM',
  PassengerDistanceTraveledM: 'passengerDistanceTraveledM',
} as const;
export type NTDReportDutyColumns = (typeof NTDReportDutyColumns)[keyof typeof NTDReportDutyColumns];

export const NTDReportRequestColumns = {
  NumCompletedBoardings: 'numCompletedBoardings',
  NumCompletedRequests: 'numCompletedRequests',
  NumCancelledRequests: 'numCancelledRequests',
  NumNoShowRequests: 'numNoShowRequests',
} as const;
export type NTDReportRequestColumns =
  (typeof NTDReportRequestColumns)[keyof typeof NTDReportRequestColumns];

/**
 * The date is filed under the Additional model in both tables, apart from the duty and request
 * columns.
 */
export const NTDReportAdditionalColumns = {
  Date: 'date',
} as const;
export type NTDReportAdditionalColumns =
  (typeof NTDReportAdditionalColumns)[keyof typeof NTDReportAdditionalColumns];

export const FleetNTDReportModelAndColumns = lookupTable({
  [AllReportsModels.Duty]: NTDReportDutyColumns,
  [AllReportsModels.Request]: NTDReportRequestColumns,
  [AllReportsModels.Additional]: NTDReportAdditionalColumns,
});

export const FleetNTDReportModelNamesArray = listModels(FleetNTDReportModelAndColumns);

/**
 * The fleet report passes on 8 duty, 4 request and 1 date entries, 13 in all.
 */
export const FleetNTDReportColumnNames = listColumns(Object.values(FleetNTDReportModelAndColumns));

export const ServiceNTDReportModelAndColumns = lookupTable({
  [AllReportsModels.Request]: NTDReportRequestColumns,
  [AllReportsModels.Additional]: NTDReportAdditionalColumns,
});

export const ServiceNTDReportModelNamesArray = listModels(ServiceNTDReportModelAndColumns);

/**
 * Without the duty columns, the service report passes on 4 + 1 = 5 entries.
 */
export const ServiceNTDReportColumnNames = listColumns(
  Object.values(ServiceNTDReportModelAndColumns),
);
