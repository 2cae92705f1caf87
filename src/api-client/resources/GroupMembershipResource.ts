/*
 * Reads, lists, changes and creates group memberships, with each builder typed to the
 * GroupMembership record. It adds no delete call, so a membership can't be removed by one here.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { GroupMembership } from '@/domain/records/GroupMembership';

export class GroupMembershipResource extends GenericResource {
  get = this.buildGet<GroupMembership>();
  list = this.buildList<GroupMembership>();
  patch = this.buildPatch<GroupMembership>();
  post = this.buildPost<GroupMembership>();

  constructor(agent: HttpAgent) {
    super(Resources.GroupMemberships, agent);
  }
}
