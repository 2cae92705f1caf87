/*
 * Reads and lists driver breaks, and can cancel one.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class DriverBreakResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.DriverBreaks, agent);
  }

  /**
   * Posts to a cancellation path below the break instead of deleting the record, with no body to
   * send.
   */
  cancel = async (driverBreakId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(driverBreakId, 'cancellation')));
}
