import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { type HttpAgent, HttpAgentBuilder } from '@/api-client/agent/HttpAgentBuilder';

/** One agent for all resources of a client. */
export class BaseClient {
  readonly agent: HttpAgent;

  constructor(config: ClientConfig) {
    this.agent = HttpAgentBuilder.build(config);
  }
}
