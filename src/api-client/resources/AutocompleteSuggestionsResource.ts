/*
 * Looks up place predictions for a search text in a given language, with a location as an optional
 * hint.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { PlacePrediction } from '@/domain/records/PlacePrediction';

export class AutocompleteSuggestionsResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.AutocompleteSuggestions, agent);
  }

  /**
   * Written by hand instead of with buildGet, since the lookup sends query parameters to the
   * resource's own path and has no id.
   */
  get = async (params: {
    search: string;
    language: string;
    /** Nearer places come first. */
    location?: [latitude: number, longitude: number];
  }): Promise<PlacePrediction[]> => bodyOf(this.agent.get(this.resource, { params }));
}
