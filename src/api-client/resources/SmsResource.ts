/*
 * Posts one text message to one phone number and resolves to nothing, so no message id comes back.
 */
import { nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class SmsResource {
  constructor(readonly agent: HttpAgent) {}

  sendSms = async (body: { phoneNumber: string; message: string }): Promise<void> =>
    nothingOf(this.agent.post(Resources.Sms, body));
}
