/*
 * Gives promo allocations typed get, list and post calls from the base class. Neither a patch nor
 * a delete call is built for them here.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';

export class PromoAllocationResource extends GenericResource {
  get = this.buildGet<PromoAllocation>();
  list = this.buildList<PromoAllocation>();
  post = this.buildPost<PromoAllocation>();

  constructor(agent: HttpAgent) {
    super(Resources.PromoAllocations, agent);
  }
}
