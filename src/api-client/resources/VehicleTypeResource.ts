/*
 * Binds the generic operations to vehicle types, without a record type. The deleting operation is
 * called `delete` here, where several sibling resources say `del`.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class VehicleTypeResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  delete = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.VehicleTypes, agent);
  }
}
