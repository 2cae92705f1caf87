/*
 * Manages super admins across the platform with the five standard calls and a search. Those tied
 * to one organization are handled in OrganizationResource.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ListPage } from '@/api-client/agent/ListPage';
import { Resources } from '@/domain/enumerations/Resources';

/** The platform's own staff. */
export class SuperAdminResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.SuperAdmins, agent);
  }

  /**
   * Sends the term as a query to the list path and returns one page of untyped records.
   */
  search = async (search: string): Promise<ListPage<unknown>> =>
    bodyOf(this.agent.get(this.resource, { params: { search } }));
}
