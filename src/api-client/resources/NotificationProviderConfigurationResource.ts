/*
 * Lists notification provider configurations with a handwritten GET instead of the base class's
 * buildList. The optional params become the query, and the body is returned untyped, with no
 * paging promised.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class NotificationProviderConfigurationResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.NotificationProviderConfiguration, agent);
  }

  list = async (params?: object): Promise<unknown> =>
    bodyOf(this.agent.get(this.resource, { params }));
}
