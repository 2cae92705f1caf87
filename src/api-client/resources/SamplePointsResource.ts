/*
 * Gives sample points a post call from the base class; no call to read them is built here.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class SamplePointsResource extends GenericResource {
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.SamplePoints, agent);
  }
}
