/*
 * Sends records to Quibbo, either with the standard post or through createRecord, which posts to
 * the createLead path and gives nothing back.
 */
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class QuibboResource extends GenericResource {
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.Quibbo, agent);
  }

  createRecord = async (body: object): Promise<void> =>
    nothingOf(this.agent.post(`${this.resource}/createLead`, body));
}
