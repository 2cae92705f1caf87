/*
 * Reads the override forms of two estimates. The paths are those of EstimateResource's methods of
 * the same names with override added at the end.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class EstimateOverrideResource {
  constructor(readonly agent: HttpAgent) {}

  getNextAvailable = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/nextAvailable/override`, { params }));

  getScheduled = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/request/override`, { params }));
}
