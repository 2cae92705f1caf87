/*
 * Reads notification analytics through the standard get and list calls, plus a count call with a
 * path of its own.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';

export class NotificationAnalyticsResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.NotificationAnalytics, agent);
  }

  /**
   * The word count stands before the id here, so pathOf, which starts from the id, does not fit.
   */
  getCounts = async (id: string): Promise<unknown> =>
    bodyOf(this.agent.get(`${this.resource}/count/${pathSegment(id)}`));
}
