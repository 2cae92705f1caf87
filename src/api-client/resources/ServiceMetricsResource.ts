/*
 * Fetches metrics for services through the inherited fetchMetrics, narrowing its query to service
 * metric types.
 */
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type {
  ServiceMetricScope,
  ServiceMetricType,
} from '@/domain/enumerations/administrationVocabulary';
import { Resources } from '@/domain/enumerations/Resources';
import { type MetricsByIntervalQuery, MetricsResource } from './MetricsResource';

/** By at most 300 ids, or by a scope. */
type Query = MetricsByIntervalQuery<ServiceMetricType> & {
  /**
   * One field holds either a list of ids or a scope, so the two cannot be combined.
   */
  serviceIds: string[] | ServiceMetricScope;
};

export class ServiceMetricsResource extends MetricsResource<Query> {
  constructor(agent: HttpAgent) {
    super(Resources.ServiceMetrics, agent);
  }
}
