/*
 * Binds all five generic operations to webhooks. No record type is passed to the builders, so
 * answers keep the builders' default type.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class WebhookResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.Webhooks, agent);
  }
}
