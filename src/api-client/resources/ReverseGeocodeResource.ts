/*
 * Turns a position into an address in the given language. The address may be absent from the
 * answer, so callers must handle that case.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class ReverseGeocodeResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.ReverseGeocode, agent);
  }

  get = async (params: {
    /**
     * Latitude comes first, the reverse of GeoJSON: Berlin is [52.5, 13.4].
     */
    location: [latitude: number, longitude: number];
    language: string;
  }): Promise<{ address?: string }> => bodyOf(this.agent.get(this.resource, { params }));
}
