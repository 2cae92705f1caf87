/*
 * Lists journey estimates with one get below the estimates path, taking its filters as query
 * parameters.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class JourneyEstimateResource {
  constructor(readonly agent: HttpAgent) {}

  list = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/journeys`, { params }));
}
