/*
 * Binds the shared MetricsResource to the fleet metrics path. Its queries are the by-interval kind
 * with fleetIds added, which holds either a list of ids or a scope.
 */
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type {
  FleetMetricScope,
  FleetMetricType,
} from '@/domain/enumerations/administrationVocabulary';
import { Resources } from '@/domain/enumerations/Resources';
import { type MetricsByIntervalQuery, MetricsResource } from './MetricsResource';

/** By at most 300 ids, or by a scope. */
type Query = MetricsByIntervalQuery<FleetMetricType> & { fleetIds: string[] | FleetMetricScope };

export class FleetMetricsResource extends MetricsResource<Query> {
  constructor(agent: HttpAgent) {
    super(Resources.FleetMetrics, agent);
  }
}
