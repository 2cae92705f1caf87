/*
 * Binds the shared MetricsResource to the call centre metrics path and limits its queries to call
 * centre metric types; it adds no calls.
 */
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { CallCentreMetricType } from '@/domain/enumerations/administrationVocabulary';
import { Resources } from '@/domain/enumerations/Resources';
import { type MetricsQuery, MetricsResource } from './MetricsResource';

export class CallCentreMetricsResource extends MetricsResource<MetricsQuery<CallCentreMetricType>> {
  constructor(agent: HttpAgent) {
    super(Resources.CallCentreMetrics, agent);
  }
}
