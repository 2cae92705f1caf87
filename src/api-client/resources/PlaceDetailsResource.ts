/*
 * Fetches the details of one place in a given language. The place id travels as a query parameter
 * beside the language, so get takes an object instead of an id.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { PlaceDetails } from '@/domain/records/PlaceDetails';

export class PlaceDetailsResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.PlaceDetails, agent);
  }

  get = async (params: { placeId: string; language: string }): Promise<PlaceDetails> =>
    bodyOf(this.agent.get(this.resource, { params }));
}
