/*
 * Lists journey options for a query with a single get; the type puts the options under data in the
 * answer's body.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { JourneyOption } from '@/domain/records/JourneyOption';

/** Ways to travel by several modes. */
export class JourneyOptionsResource {
  constructor(readonly agent: HttpAgent) {}

  list = async (params: object): Promise<{ data: JourneyOption[] }> =>
    bodyOf(this.agent.get('journeyOptions', { params }));
}
