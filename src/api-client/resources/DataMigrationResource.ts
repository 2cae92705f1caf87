/*
 * Copies records and reads which kinds can be copied. Both calls use the same path, and the HTTP
 * method tells them apart: the post carries a body, the get query parameters.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class DataMigrationResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.DataMigration, agent);
  }

  copy = async (body: object): Promise<unknown> => bodyOf(this.agent.post(this.resource, body));

  /** The kinds of records that can be copied. */
  getModels = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(this.resource, { params }));
}
