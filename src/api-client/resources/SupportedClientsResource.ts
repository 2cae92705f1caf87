/*
 * Looks up which versions of a client are still supported. The client type takes the place of an
 * id in the path, and minVersion may be missing, so callers need an answer for that case.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ClientType } from '@/domain/enumerations/ClientType';
import { Resources } from '@/domain/enumerations/Resources';

export class SupportedClientsResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.SupportedClients, agent);
  }

  /** The oldest version that the platform still serves. */
  get = async (clientType: ClientType): Promise<{ minVersion?: string }> =>
    bodyOf(this.agent.get(this.pathOf(clientType)));
}
