/*
 * Offers one operation, posting a triggered optimization, which `GenericResource` builds for the
 * resource named in the `super` call.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class TriggeredOptimizationResource extends GenericResource {
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.TriggeredOptimizations, agent);
  }
}
