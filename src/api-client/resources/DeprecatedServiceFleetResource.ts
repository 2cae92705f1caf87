import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

/** The older way to link services with fleets. Use ServiceFleetResource. */
export class DeprecatedServiceFleetResource extends GenericResource {
  post = this.buildPost();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.ServiceFleets, agent);
  }
}
