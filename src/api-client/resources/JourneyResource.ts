/*
 * Creates, reads, lists and changes journeys through builders typed to the Journey record, and
 * adds a list of the active ones.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Journey } from '@/domain/records/Journey';

/** Booked journeys by several modes. */
export class JourneyResource extends GenericResource {
  post = this.buildPost<Journey>();
  get = this.buildGet<Journey>();
  list = this.buildList<Journey>();
  patch = this.buildPatch<Journey>();

  constructor(agent: HttpAgent) {
    super(Resources.Journeys, agent);
  }

  /**
   * Has its own path below the resource and returns the journeys under data, the same outer shape
   * as the list in JourneyOptionsResource.
   */
  listActiveJourneys = async (params: object): Promise<{ data: Journey[] }> =>
    bodyOf(this.agent.get(`${this.resource}/active`, { params }));
}
