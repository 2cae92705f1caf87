import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';

/** Figures over a stretch of time. Each subclass asks for those of one subject. */
export class MetricsResource<Query extends MetricsQuery> extends GenericResource {
  fetchMetrics = async (params: Query): Promise<{ metrics: { type: string; data: object }[] }> =>
    bodyOf(this.agent.get(this.resource, { params }));
}

export interface MetricsQuery<Type extends string = string> {
  fromTs: number;
  toTs: number;
  metricTypes: Type[];
}

export interface MetricsByIntervalQuery<Type extends string> extends MetricsQuery<Type> {
  timezone?: string;
  interval?: 'hour' | 'day' | 'week';
}
