/*
 * Offers record calls typed to Fleet, without one for delete, and two reads below a single fleet
 * for its access and its provider.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Fleet } from '@/domain/records/Fleet';

export class FleetResource extends GenericResource {
  get = this.buildGet<Fleet>();
  list = this.buildList<Fleet>();
  patch = this.buildPatch<Fleet>();
  post = this.buildPost<Fleet>();

  constructor(agent: HttpAgent) {
    super(Resources.Fleets, agent);
  }

  /**
   * Typed as unknown, like getProvider, so callers must narrow the answer before they use its
   * fields.
   */
  getAccess = async (fleetId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(fleetId, 'access')));

  getProvider = async (fleetId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(fleetId, 'provider')));
}
