/*
 * Sends a user's group ids as one PATCH. The id in the path is the user's, so user `u` gives
 * `PATCH rbac/user/u` with the groups in the body.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class UserGroupResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.UserGroups, agent);
  }

  updateUserGroups = async (userId: string, groupIds: string[]): Promise<unknown> =>
    bodyOf(this.agent.patch(this.pathOf(userId), { groupIds }));
}
