/*
 * Lists the authorization groups of super admins, and reads or sets the groups of one user. Both
 * user calls share a private path helper, so they address the same thing.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';

export class SuperAdminAuthorizationGroupResource extends GenericResource {
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.SuperAdminAuthorizationGroups, agent);
  }

  getUsersGroups = async (userId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOfUser(userId)));

  /**
   * Sends a PUT, which by HTTP convention replaces what the path holds, although the name speaks
   * of adding.
   */
  addGroupsToUser = async (userId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.put(this.pathOfUser(userId), body));

  private pathOfUser(userId: string): string {
    return `${this.resource}/user/${pathSegment(userId)}`;
  }
}
