/*
 * Offers the standard record calls for drivers: read, list, change, delete and create, with
 * answers left untyped by this class.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class DriverResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();
  del = this.buildDel();
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.Drivers, agent);
  }
}
