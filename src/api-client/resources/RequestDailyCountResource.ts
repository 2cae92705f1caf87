/*
 * Reads daily request counts from a fixed path, passing the caller's params on as the query.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

export class RequestDailyCountResource {
  constructor(readonly agent: HttpAgent) {}

  getDailyRequestCounts = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get('dailyRequestCounts', { params }));
}
