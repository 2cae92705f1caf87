/*
 * Describes the open fleet report as request columns plus cost columns, then derives the model and
 * column lists from the table that joins them.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

/**
 * The identifier column is 'requestId' here but plain 'id' in the ridership report, so the two
 * Request column objects are not interchangeable.
 */
export const OpenFleetReportRequestColumns = {
  RequestId: 'requestId',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  ExternalId: 'externalId',
  Provider: 'provider',
  FleetId: 'fleetId',
  Product: 'product',
  RequestStatus: 'requestStatus',
  DistanceMeters: 'distanceMeters',
  DurationSeconds: 'durationSeconds',
  Pooled: 'pooled',
} as const;
export type OpenFleetReportRequestColumns =
  (typeof OpenFleetReportRequestColumns)[keyof typeof OpenFleetReportRequestColumns];

/**
 * The estimated and final fares each have an amount column and a currency column of their own.
 * Neither currency column speaks for the other fare.
 */
export const OpenFleetReportCostColumns = {
  EstimatedFareCents: 'estimatedFareCents',
  EstimatedFareCurrency: 'estimatedFareCurrency',
  FinalFareCents: 'finalFareCents',
  FinalFareCurrency: 'finalFareCurrency',
  FinalFareLineItems: 'finalFareLineItems',
} as const;
export type OpenFleetReportCostColumns =
  (typeof OpenFleetReportCostColumns)[keyof typeof OpenFleetReportCostColumns];

/**
 * The cost columns are filed under the OpenFleet model, not under Request.
 */
export const OpenFleetReportModelAndColumns = lookupTable({
  [AllReportsModels.Request]: OpenFleetReportRequestColumns,
  [AllReportsModels.OpenFleet]: OpenFleetReportCostColumns,
});

export const AllOpenFleetModelsNamesArray = listModels(OpenFleetReportModelAndColumns);

export const OpenFleetReportColumnNames = listColumns(
  Object.values(OpenFleetReportModelAndColumns),
);
