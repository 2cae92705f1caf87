/*
 * Offers the standard record calls for apps, plus one call that patches an app's client secret.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

/** Other makers' apps that work with the platform. */
export class AppResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.App, agent);
  }

  /**
   * Sends no body; the path alone names the app, and the caller gets the answer's body.
   */
  patchClientSecret = async (appId: string): Promise<unknown> =>
    bodyOf(this.agent.patch(this.pathOf(appId, 'clientSecret')));
}
