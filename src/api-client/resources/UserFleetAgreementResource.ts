/*
 * Adds two calls to the generic operations on user-fleet agreements, for clearing a whole fleet
 * and for sending. Both reuse `this.resource` in their paths and complete with nothing.
 */
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';

export class UserFleetAgreementResource extends GenericResource {
  get = this.buildGet<UserFleetAgreement>();
  list = this.buildList<UserFleetAgreement>();
  post = this.buildPost<UserFleetAgreement>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.UserFleetAgreements, agent);
  }

  /**
   * Takes a fleet's id, not an agreement's: for fleet `f` the call is `DELETE
   * fleets/f/userFleetAgreements`.
   */
  deleteAll = async (fleetId: string): Promise<void> =>
    nothingOf(this.agent.delete(`${Resources.Fleets}/${pathSegment(fleetId)}/${this.resource}`));

  send = async (body: object): Promise<void> =>
    nothingOf(this.agent.post(`${this.resource}/send`, body));
}
