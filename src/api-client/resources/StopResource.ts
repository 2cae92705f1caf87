/*
 * Gives stops all five standard calls from the base class, typed as Stop where a record is
 * exchanged. Removal goes by the name del.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Stop } from '@/domain/records/Stop';

export class StopResource extends GenericResource {
  get = this.buildGet<Stop>();
  list = this.buildList<Stop>();
  post = this.buildPost<Stop>();
  patch = this.buildPatch<Stop>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.Stops, agent);
  }
}
