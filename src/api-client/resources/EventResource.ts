/*
 * Reads single events and lists them through the inherited builders; it adds no call that writes
 * them.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class EventResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.Events, agent);
  }
}
