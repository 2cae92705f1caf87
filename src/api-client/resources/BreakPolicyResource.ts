/*
 * Offers the standard record calls for break policies: read, list, change, create and delete, each
 * made by an inherited builder.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class BreakPolicyResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();
  post = this.buildPost();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.BreakPolicy, agent);
  }
}
