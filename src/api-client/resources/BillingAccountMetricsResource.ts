/*
 * Reads two kinds of metrics for one billing account over a period. Both calls build their path
 * with the local pathOf helper and send the two dates as query parameters.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';

export class BillingAccountMetricsResource {
  constructor(readonly agent: HttpAgent) {}

  getActiveDutyMetrics = async (billingAccountId: string, params: Period): Promise<unknown> =>
    bodyOf(this.agent.get(pathOf(billingAccountId, 'activeDutyMetrics'), { params }));

  getUsageMetrics = async (billingAccountId: string, params: Period): Promise<unknown> =>
    bodyOf(this.agent.get(pathOf(billingAccountId, 'usageMetrics'), { params }));
}

/** Dates are written YYYY-MM-DD. */
type Period = { startDate: string; endDate: string };

/**
 * The id goes through pathSegment, but the part is put in as written, so pass fixed text there.
 */
const pathOf = (billingAccountId: string, part: string) =>
  `${Resources.BillingAccount}/${pathSegment(billingAccountId)}/${part}`;
