/*
 * Lists, creates, patches and deletes service fleets with base class calls. No get by id is built
 * among them.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class ServiceFleetResource extends GenericResource {
  list = this.buildList();
  patch = this.buildPatch();
  post = this.buildPost();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.ServiceFleets, agent);
  }
}
