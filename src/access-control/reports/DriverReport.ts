/*
 * Describes the driver report, with columns for the driver, duty, breaks, vehicle, fleet and
 * boardings. The table ties each column object to its model and yields the model list. The column
 * list is written out by hand because its order differs from the table's, so a new model has to be
 * added in both places.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

export const DriverReportDriverColumns = {
  DriverName: 'driverName',
} as const;
export type DriverReportDriverColumns =
  (typeof DriverReportDriverColumns)[keyof typeof DriverReportDriverColumns];

/**
 * Units are part of the names and are not uniform: durations appear in both Hours and S columns,
 * and distances end in M. Keep the suffix when adding a column, since nothing else here records
 * the unit.
 */
export const DriverReportDutyColumns = {
  DutyId: 'dutyId',
  DutyIdentifier: 'dutyIdentifier',
  CreatedAtTime: 'createdAtTime',
  StartRequestedTime: 'startRequestedTime',
  StartCompletedTime: 'startCompletedTime',
  EndRequestedTime: 'endRequestedTime',
  EndCompletedTime: 'endCompletedTime',
  CancelledTime: 'cancelledTime',
  Status: 'status',
  FirstSeenInServiceAreaTime: 'firstSeenInServiceAreaTime',
  LastSeenInServiceAreaTime: 'lastSeenInServiceAreaTime',
  TotalDurationHours: 'totalDurationHours',
  TotalScheduledHours: 'totalScheduledHours',
  TotalTravelDistanceM: 'totalTravelDistanceM',
  TotalRevenueDistanceM: 'totalRevenueDistanceM',
  DeadheadTravelDistanceM: 'deadheadTravelDistanceM',
  TotalDurationNoRidersOnboardS: 'totalDurationNoRidersOnboardS',
  TotalInProgressPauseLengthS: 'totalInProgressPauseLengthS',
} as const;
export type DriverReportDutyColumns =
  (typeof DriverReportDutyColumns)[keyof typeof DriverReportDutyColumns];

/**
 * The table places this object third, after the duty columns, but the column list at the end of
 * the module places it last.
 */
export const DriverReportBreakColumns = {
  TotalBreakLengthS: 'totalBreakLengthS',
  TotalNumberOfBreaks: 'totalNumberOfBreaks',
  TotalScheduledBreakLengthS: 'totalScheduledBreakLengthS',
  TotalBreakDistanceM: 'totalBreakDistanceM',
  Breaks: 'breaks',
} as const;
export type DriverReportBreakColumns =
  (typeof DriverReportBreakColumns)[keyof typeof DriverReportBreakColumns];

/**
 * The ridership report declares the same two column strings in an object of its own, so a change
 * here does not carry over.
 */
export const DriverReportVehicleColumns = {
  VehicleIdentifier: 'vehicleIdentifier',
  VehicleLicensePlate: 'vehicleLicensePlate',
} as const;
export type DriverReportVehicleColumns =
  (typeof DriverReportVehicleColumns)[keyof typeof DriverReportVehicleColumns];

export const DriverReportFleetColumns = {
  FleetName: 'fleetName',
  FleetType: 'fleetType',
} as const;
export type DriverReportFleetColumns =
  (typeof DriverReportFleetColumns)[keyof typeof DriverReportFleetColumns];

/**
 * Holds a total next to per-interface counts. Rider and rider web are separate columns.
 */
export const DriverReportBoardingColumns = {
  TotalBoardings: 'totalBoardings',
  RiderInterfaceBoardings: 'riderInterfaceBoardings',
  RiderWebInterfaceBoardings: 'riderWebInterfaceBoardings',
  DriverInterfaceBoardings: 'driverInterfaceBoardings',
  AdminInterfaceBoardings: 'adminInterfaceBoardings',
  IvrInterfaceBoardings: 'ivrInterfaceBoardings',
} as const;
export type DriverReportBoardingColumns =
  (typeof DriverReportBoardingColumns)[keyof typeof DriverReportBoardingColumns];

/**
 * Its order serves the model list. Adding a model here alone extends DriverReportModelNamesArray
 * but leaves DriverReportColumnNames without the new columns.
 */
export const DriverReportModelAndColumns = lookupTable({
  [AllReportsModels.Driver]: DriverReportDriverColumns,
  [AllReportsModels.Duty]: DriverReportDutyColumns,
  [AllReportsModels.Break]: DriverReportBreakColumns,
  [AllReportsModels.Vehicle]: DriverReportVehicleColumns,
  [AllReportsModels.Fleet]: DriverReportFleetColumns,
  [AllReportsModels.Boarding]: DriverReportBoardingColumns,
});

export const DriverReportModelNamesArray = listModels(DriverReportModelAndColumns);

/** Unlike among the models, the breaks come last. */
export const DriverReportColumnNames = listColumns([
  DriverReportDriverColumns,
  DriverReportDutyColumns,
  DriverReportVehicleColumns,
  DriverReportFleetColumns,
  DriverReportBoardingColumns,
  DriverReportBreakColumns,
]);
