/*
 * Fetches a form and posts a filled-in one, both on public paths. It takes the agent directly
 * instead of extending GenericResource, so it has no list, patch or other usual calls.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from './Resources';

/** Forms that anybody may fill in. */
export class PublicResource {
  constructor(readonly agent: HttpAgent) {}

  getForm = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(Resources.PublicForm, { params }));

  postCaseForm = async (body: object): Promise<void> =>
    nothingOf(this.agent.post(Resources.PublicCaseForms, body));
}
