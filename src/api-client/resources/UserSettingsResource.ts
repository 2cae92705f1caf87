/*
 * Saves user settings with a POST that completes with nothing. Its path is written out as
 * `users/settings` instead of being built from the resource name given to `super`.
 */
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class UserSettingsResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.UserSettings, agent);
  }

  save = async (body: object): Promise<void> => nothingOf(this.agent.post('users/settings', body));
}
