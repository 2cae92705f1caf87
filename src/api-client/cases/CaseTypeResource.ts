/*
 * Offers get, list, post and patch for case types, and a further read of a public path that does
 * not use the resource's own path.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { CaseType } from '@/domain/records/Case';
import { Resources } from './Resources';

export class CaseTypeResource extends GenericResource {
  get = this.buildGet<CaseType>();
  list = this.buildList<CaseType>();
  post = this.buildPost<CaseType>();
  patch = this.buildPatch<CaseType>();

  constructor(agent: HttpAgent) {
    super(Resources.CaseTypes, agent);
  }

  /**
   * The answer is typed unknown, so a caller has to narrow it before use.
   */
  getPublic = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get('public/vantor/caseType', { params }));
}
