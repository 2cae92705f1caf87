/*
 * Reads, lists, changes and creates charges, with each builder typed to the Charge record. It adds
 * no call that deletes one.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Charge } from '@/domain/records/Charge';

export class ChargeResource extends GenericResource {
  get = this.buildGet<Charge>();
  list = this.buildList<Charge>();
  patch = this.buildPatch<Charge>();
  post = this.buildPost<Charge>();

  constructor(agent: HttpAgent) {
    super(Resources.Charges, agent);
  }
}
