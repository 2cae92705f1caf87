/*
 * Reads, lists, changes and creates fare passes, with each builder typed to the FarePass record.
 * It adds no call that deletes one.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { FarePass } from '@/domain/records/FarePass';

export class FarePassResource extends GenericResource {
  get = this.buildGet<FarePass>();
  list = this.buildList<FarePass>();
  patch = this.buildPatch<FarePass>();
  post = this.buildPost<FarePass>();

  constructor(agent: HttpAgent) {
    super(Resources.FarePasses, agent);
  }
}
