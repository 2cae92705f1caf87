/*
 * Sends a POST without a body to the Lyft installation resource and resolves to no value, so a
 * caller learns nothing beyond its completion.
 */
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class LyftInstallationResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.LyftInstallation, agent);
  }

  post = async (): Promise<void> => nothingOf(this.agent.post(this.resource));
}
