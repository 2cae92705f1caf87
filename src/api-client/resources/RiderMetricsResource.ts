/*
 * Fetches metrics for one rider with the inherited fetchMetrics. The query type adds a required
 * riderId to the time range, metric types and optional interval.
 */
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { RiderMetricType } from '@/domain/enumerations/administrationVocabulary';
import { Resources } from '@/domain/enumerations/Resources';
import { type MetricsByIntervalQuery, MetricsResource } from './MetricsResource';

export class RiderMetricsResource extends MetricsResource<
  MetricsByIntervalQuery<RiderMetricType> & { riderId: string }
> {
  constructor(agent: HttpAgent) {
    super(Resources.RiderMetrics, agent);
  }
}
