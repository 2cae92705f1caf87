/*
 * Requests a conversation token for dispatchers and creates conversations with drivers. The first
 * call returns the answer's body, the second the whole HTTP response.
 */
import type { AxiosResponse } from 'axios';
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

export class DispatcherOperationsResource {
  constructor(readonly agent: HttpAgent) {}

  getConversationToken = async (): Promise<unknown> =>
    bodyOf(this.agent.post('dispatcherOperations/conversationToken'));

  createDriverConversation = async (body: object): Promise<AxiosResponse<unknown>> =>
    this.agent.post('dispatcherOperations/createDriverConversation', body);
}
