/*
 * Gives services typed get, list, post and patch calls from the base class. No delete call is
 * built here, unlike for stops.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Service } from '@/domain/records/Service';

export class ServiceResource extends GenericResource {
  get = this.buildGet<Service>();
  list = this.buildList<Service>();
  post = this.buildPost<Service>();
  patch = this.buildPatch<Service>();

  constructor(agent: HttpAgent) {
    super(Resources.Services, agent);
  }
}
