/*
 * Posts events and requests from a driver's duty to fixed paths, among them the completion of
 * slots and duties.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

/** What drivers do on duty. */
export class DriverOperationsResource {
  constructor(readonly agent: HttpAgent) {}

  completeSlot = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('driverOperations/completeSlot', body));

  completeDuty = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('driverOperations/completeDuty', body));

  /**
   * Wraps the duty's id in a body, while the dispatchers' token request sends none.
   */
  getConversationToken = async (dutyId: string): Promise<unknown> =>
    bodyOf(this.agent.post('driverOperations/conversationToken', { dutyId }));

  /**
   * Resolves with nothing, unlike the other calls here, which return the answer's body.
   */
  recordDriverRiderCall = async (body: object): Promise<void> =>
    nothingOf(this.agent.post('driverOperations/riderCallEvent', body));
}
