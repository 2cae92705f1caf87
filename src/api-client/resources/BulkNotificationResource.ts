/*
 * Reads, creates and changes bulk notifications through the inherited builders, and sends them
 * with a call of its own.
 */
import type { AxiosResponse } from 'axios';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

/** Messages to many riders at once. */
export class BulkNotificationResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.BulkNotifications, agent);
  }

  /**
   * Hands back the whole HTTP response, so callers take the body from its data field.
   */
  send = (body: object): Promise<AxiosResponse<unknown>> =>
    this.agent.post(`${this.resource}/send`, body);
}
