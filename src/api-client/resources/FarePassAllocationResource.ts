/*
 * Reads, lists, changes and creates fare pass allocations, with each builder typed to the
 * FarePassAllocation record. It adds no call that deletes one; the passes themselves belong to
 * FarePassResource.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';

export class FarePassAllocationResource extends GenericResource {
  get = this.buildGet<FarePassAllocation>();
  list = this.buildList<FarePassAllocation>();
  patch = this.buildPatch<FarePassAllocation>();
  post = this.buildPost<FarePassAllocation>();

  constructor(agent: HttpAgent) {
    super(Resources.FarePassAllocations, agent);
  }
}
