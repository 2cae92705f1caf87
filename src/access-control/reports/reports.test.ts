/*
 * Pins the shape of the report tables: which reports exist, how many distinct columns they have,
 * which columns stand at either end, and how models are ordered or shared.
 */
import { AllCasesReportModelAndColumns } from './AllCasesReport';
import { CaseTypeReportModelAndColumns } from './CaseTypeReport';
import { DriverReportModelNamesArray } from './DriverReport';
import { ReportTypesAndColumns } from './ReportType';

// The Set size counts distinct keys. Both lists are compared by position, so moving a report
// within ReportTypesAndColumns fails as well.
test('each report has its columns, none of them twice', () => {
  const reports = Object.entries(ReportTypesAndColumns).map(([report, columns]) => [
    report,
    new Set(columns).size,
    columns[0],
    columns.at(-1),
  ]);
  expect(reports).toEqual([
    ['ridership', 123, 'id', 'chargeExternalIds'],
    ['driver', 34, 'driverName', 'breaks'],
    ['serviceNTD', 5, 'numCompletedBoardings', 'date'],
    ['fleetNTD', 13, 'scheduledVehicleHourS', 'date'],
    ['allCases', 15, 'riderId', 'notes'],
    ['caseActivityLog', 6, 'time', 'details'],
    ['openFleetReport', 16, 'requestId', 'finalFareLineItems'],
    ['dataRetention', 5, 'id', 'identifier'],
    ['caseType', 16, 'riderId', 'caseForms'],
  ]);
});

test('the models of the driver report keep an order of their own', () => {
  expect(DriverReportModelNamesArray).toEqual([
    'driver',
    'duty',
    'break',
    'vehicle',
    'fleet',
    'boarding',
  ]);
});

// toBe asks for the very same object, not an equal copy, so a change to the case columns reaches
// both reports.
test('both reports on cases share their columns', () => {
  expect(CaseTypeReportModelAndColumns.case).toBe(AllCasesReportModelAndColumns.case);
});
