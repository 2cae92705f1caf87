/*
 * Creates, deletes and lists route assignments, and reads the assignment state for a date.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class RouteAssignmentResource extends GenericResource {
  post = this.buildPost();
  del = this.buildDel();
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.RouteAssignments, agent);
  }

  /**
   * The state has a path of its own outside this resource, with the date as a query parameter in
   * the form the caller gives.
   */
  getAssignmentState = async (date: string): Promise<unknown> =>
    bodyOf(this.agent.get('routeAssignmentState', { params: { date } }));
}
