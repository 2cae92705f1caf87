/*
 * Manages app webhooks through the inherited builders, and sends webhook payloads by posting to
 * one shared path.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class AppWebhookResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.AppWebhook, agent);
  }

  /**
   * The caller's payload is nested under the body key, beside the organisation's id, and the
   * answer is dropped.
   */
  sendWebhook = async (organizationId: string, body: object): Promise<void> =>
    nothingOf(this.agent.post(`${this.resource}/send`, { organizationId, body }));

  /**
   * Posts to the same path as sendWebhook; the extra appId is what sets the request apart, and
   * here the answer's body is returned.
   */
  sendWebhookToApp = async (
    appId: string,
    organizationId: string,
    body: object,
  ): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/send`, { appId, organizationId, body }));
}
