/*
 * Reads, lists, changes and creates global users through the inherited builders; it adds no call
 * that deletes one.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class GlobalUserResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.GlobalUser, agent);
  }
}
