/*
 * Reads, lists and creates ticket instances, and activates or cancels one by its id.
 */
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { TicketInstance } from '@/domain/records/TicketInstance';

/** Tickets that riders have bought. */
export class TicketInstanceResource extends GenericResource {
  get = this.buildGet<TicketInstance>();
  list = this.buildList<TicketInstance>();
  post = this.buildPost<TicketInstance>();

  constructor(agent: HttpAgent) {
    super(Resources.TicketInstances, agent);
  }

  /**
   * Neither this nor cancelTicket sends a body or returns the ticket. A copy already held stays as
   * it was, so call get to see the new state.
   */
  activateTicket = async (id: string): Promise<void> =>
    nothingOf(this.agent.post(this.pathOf(id, 'activate')));

  cancelTicket = async (id: string): Promise<void> =>
    nothingOf(this.agent.post(this.pathOf(id, 'cancel')));
}
