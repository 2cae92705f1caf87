/*
 * Posts to the Nylas auth and callback paths and completes with each answer's body, typed unknown
 * so that callers have to narrow it.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

export class NylasAuthResource {
  constructor(readonly agent: HttpAgent) {}

  postAuth = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('vantor/nylas/auth', body));

  postCallback = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('vantor/nylas/callback', body));
}
