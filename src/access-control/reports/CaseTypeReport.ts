/*
 * Extends the all-cases report with one case type column. The rider and case column objects are
 * imported, not copied, so both reports change together when a column is added to either.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllCasesReportCaseColumns, AllCasesReportRiderColumns } from './AllCasesReport';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

export const CaseTypeReportCaseTypeColumns = {
  CaseForms: 'caseForms',
} as const;
export type CaseTypeReportCaseTypeColumns =
  (typeof CaseTypeReportCaseTypeColumns)[keyof typeof CaseTypeReportCaseTypeColumns];

export const CaseTypeReportModelAndColumns = lookupTable({
  [AllReportsModels.Rider]: AllCasesReportRiderColumns,
  [AllReportsModels.Case]: AllCasesReportCaseColumns,
  [AllReportsModels.CaseType]: CaseTypeReportCaseTypeColumns,
});

export const CaseTypeReportModelNamesArray = listModels(CaseTypeReportModelAndColumns);

/**
 * Covers 2 rider, 13 case and 1 case type entries, 16 in all.
 */
export const CaseTypeReportColumnNames = listColumns(Object.values(CaseTypeReportModelAndColumns));
