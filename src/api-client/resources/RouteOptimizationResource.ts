/*
 * Posts optimization jobs for requests and duties and returns each answer untyped. It builds no
 * standard calls, as each method names its own action.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class RouteOptimizationResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.RouteOptimization, agent);
  }

  /**
   * Posts to a separate top-level resource, so a change to this class's resource name would not
   * move it, unlike the other three calls.
   */
  globallyOptimize = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(Resources.GlobalOptimization, body));

  matchRequest = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/matchRequest`, body));

  optimizeDuty = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/optimizeDuty`, body));

  modifyDuty = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/modifyDuty`, body));
}
