/*
 * Describes the columns of the case activity log report, which has Event as its single model. The
 * model and column lists are both derived from the one table.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

export const CaseActivityLogReportEventColumns = {
  Time: 'time',
  Activity: 'activity',
  CreatedInterface: 'createdInterface',
  AuthorId: 'authorId',
  AuthorName: 'authorName',
  Details: 'details',
} as const;
export type CaseActivityLogReportEventColumns =
  (typeof CaseActivityLogReportEventColumns)[keyof typeof CaseActivityLogReportEventColumns];

export const CaseActivityLogReportModelAndColumns = lookupTable({
  [AllReportsModels.Event]: CaseActivityLogReportEventColumns,
});

export const CaseActivityLogReportModelNamesArray = listModels(
  CaseActivityLogReportModelAndColumns,
);

/**
 * Goes through the table even though there is just one column object, so a second model would be
 * picked up without a change here.
 */
export const CaseActivityLogReportColumnNames = listColumns(
  Object.values(CaseActivityLogReportModelAndColumns),
);
