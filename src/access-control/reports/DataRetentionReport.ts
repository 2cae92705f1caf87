/*
 * Describes a data retention report in which every model has the same five columns. The model list
 * comes from the table, while the column list is built from the shared column object alone.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

export const DataRetentionReportColumnTypes = {
  id: 'id',
  target: 'target',
  triggerDate: 'triggerDate',
  retainUntilDate: 'retainUntilDate',
  identifier: 'identifier',
} as const;
export type DataRetentionReportColumnTypes =
  (typeof DataRetentionReportColumnTypes)[keyof typeof DataRetentionReportColumnTypes];

export const DataRetentionReportModelAndColumns = lookupTable({
  [AllReportsModels.Rider]: DataRetentionReportColumnTypes,
  [AllReportsModels.Case]: DataRetentionReportColumnTypes,
  [AllReportsModels.Driver]: DataRetentionReportColumnTypes,
  [AllReportsModels.GroupMembership]: DataRetentionReportColumnTypes,
  [AllReportsModels.Vehicle]: DataRetentionReportColumnTypes,
  [AllReportsModels.Service]: DataRetentionReportColumnTypes,
  [AllReportsModels.Request]: DataRetentionReportColumnTypes,
  [AllReportsModels.Duty]: DataRetentionReportColumnTypes,
});

export const AllDataRetentionModelsNamesArray = listModels(DataRetentionReportModelAndColumns);

/**
 * Passes the shared object once. Object.values of the table would hand it over eight times, once
 * per model, making 40 entries out of 5 distinct columns.
 */
export const DataRetentionReportColumnNames = listColumns([DataRetentionReportColumnTypes]);
