/*
 * Posts a status update to the open fleets path and resolves with nothing.
 */
import { nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

export class ExternalDispatchResource {
  constructor(readonly agent: HttpAgent) {}

  updateStatus = async (body: object): Promise<void> =>
    nothingOf(this.agent.post('openFleets/status', body));
}
