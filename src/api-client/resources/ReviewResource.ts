/*
 * Gives reviews get, list and post calls from the base class. Once posted, a review has no patch
 * call here.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class ReviewResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.Reviews, agent);
  }
}
