/*
 * Offers typed reading, creating and patching of vehicles through the generic builders. There is
 * no delete operation here, so callers can't remove a vehicle through this class.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Vehicle } from '@/domain/records/Vehicle';

export class VehicleResource extends GenericResource {
  get = this.buildGet<Vehicle>();
  list = this.buildList<Vehicle>();
  patch = this.buildPatch<Vehicle>();
  post = this.buildPost<Vehicle>();

  constructor(agent: HttpAgent) {
    super(Resources.Vehicles, agent);
  }
}
