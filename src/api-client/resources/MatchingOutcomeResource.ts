/*
 * Gives matching outcomes a list call, which the base class builds for the resource name handed to
 * super.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class MatchingOutcomeResource extends GenericResource {
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.MatchingOutcomes, agent);
  }
}
