/*
 * Offers get, list, post and patch for case statuses, all built by GenericResource on the path and
 * agent that the constructor passes up before the fields are initialised.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { CaseStatus } from '@/domain/records/Case';
import { Resources } from './Resources';

export class CaseStatusResource extends GenericResource {
  get = this.buildGet<CaseStatus>();
  list = this.buildList<CaseStatus>();
  post = this.buildPost<CaseStatus>();
  patch = this.buildPatch<CaseStatus>();

  constructor(agent: HttpAgent) {
    super(Resources.CaseStatuses, agent);
  }
}
