/*
 * Sends one e-mail by posting it to the emails resource.
 */
import { nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class EmailResource {
  constructor(readonly agent: HttpAgent) {}

  /**
   * The type accepts text, html or both, and from may carry further fields beside the name.
   */
  sendEmail = async (body: {
    to: string;
    subject: string;
    text?: string;
    html?: string;
    from?: { name?: string; [field: string]: unknown };
  }): Promise<void> => nothingOf(this.agent.post(Resources.Emails, body));
}
