/*
 * Describes the columns of the all-cases report, grouped by model. The table pairs each model with
 * its column object, and the model and column lists are both derived from it, so an edit to the
 * table reaches both. CaseTypeReport.ts reuses the two column objects.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

export const AllCasesReportRiderColumns = {
  RiderId: 'riderId',
  RiderName: 'riderName',
} as const;
export type AllCasesReportRiderColumns =
  (typeof AllCasesReportRiderColumns)[keyof typeof AllCasesReportRiderColumns];

/**
 * Adding or removing a column here also changes the case type report, which refers to this same
 * object.
 */
export const AllCasesReportCaseColumns = {
  CaseId: 'caseId',
  Received: 'received',
  CaseTemplateId: 'caseTemplateId',
  CaseTemplateName: 'caseTemplateName',
  Status: 'status',
  AssignedToId: 'assignedToId',
  AssignedToName: 'assignedToName',
  TimerLimit: 'timerLimit',
  TimerState: 'timerState',
  TimerDaysCounted: 'timerDaysCounted',
  TimerDaysUntilLimit: 'timerDaysUntilLimit',
  TimerDeadline: 'timerDeadline',
  Notes: 'notes',
} as const;
export type AllCasesReportCaseColumns =
  (typeof AllCasesReportCaseColumns)[keyof typeof AllCasesReportCaseColumns];

export const AllCasesReportModelAndColumns = lookupTable({
  [AllReportsModels.Rider]: AllCasesReportRiderColumns,
  [AllReportsModels.Case]: AllCasesReportCaseColumns,
});

export const AllCasesReportModelNamesArray = listModels(AllCasesReportModelAndColumns);

/**
 * Object.values drops the model keys and passes on the two column objects, with 2 + 13 = 15
 * entries.
 */
export const AllCasesReportColumnNames = listColumns(Object.values(AllCasesReportModelAndColumns));
