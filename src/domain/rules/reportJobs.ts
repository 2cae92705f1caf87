import { ReportJobStatus } from '@/domain/enumerations/administrationVocabulary';

type ReportJob = { status?: string | null };

export const isInProgressReportJob = (job: ReportJob): boolean =>
  job.status === ReportJobStatus.InProgress;

export const isCompletedReportJob = (job: ReportJob): boolean =>
  job.status === ReportJobStatus.Completed;

export const isFailedReportJob = (job: ReportJob): boolean => job.status === ReportJobStatus.Failed;
