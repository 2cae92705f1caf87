/*
 * Gives mobile app releases the five standard calls that the base class builds. Removal is named
 * delete here, while several sibling resources name it del.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class MobileAppReleaseResource extends GenericResource {
  get = this.buildGet();
  post = this.buildPost();
  patch = this.buildPatch();
  list = this.buildList();
  delete = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.MobileAppRelease, agent);
  }
}
