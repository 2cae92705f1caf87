/*
 * Offers reading, creating and patching of vehicle inspections, but no delete. The builders get no
 * record type, so their default type applies.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class VehicleInspectionResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.VehicleInspections, agent);
  }
}
