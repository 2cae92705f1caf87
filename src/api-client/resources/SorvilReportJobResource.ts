import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ReportJobStatus } from '@/domain/enumerations/administrationVocabulary';
import { Resources } from '@/domain/enumerations/Resources';

/** Jobs that write report files. Read a job again until it is completed or has failed. */
export class SorvilReportJobResource extends GenericResource {
  get = this.buildGet<ReportJob>();
  post = this.buildPost<ReportJob>();

  constructor(agent: HttpAgent) {
    super(Resources.SorvilReportJobs, agent);
  }
}

interface ReportJob {
  id: string;
  status: ReportJobStatus;
  /** The address of the file once the job is completed, or why it failed. */
  payload: { reportUrl?: string; failureCode?: string; failureMessage?: string };
}
