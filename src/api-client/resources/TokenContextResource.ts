/*
 * Reads the token context with one GET and returns the answer's body untyped.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

export class TokenContextResource {
  constructor(readonly agent: HttpAgent) {}

  get = async (): Promise<unknown> => bodyOf(this.agent.get('identity/tokenContext'));
}
