import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

/** Accounts at the card provider. */
export class ConnectedAccountResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.ConnectedAccount, agent);
  }

  /** Opens the provider's own page for adding a payment method. */
  postStripeSession = async (body: {
    paymentMethodTypes: string[];
    successUrl: string;
    cancelUrl: string;
  }): Promise<{ sessionId: string }> =>
    bodyOf(this.agent.post('connectedAccounts/stripe/session', body));

  /** Prepares the provider's payment sheet. */
  postStripeSetupIntent = async (body: {
    userId: string;
    paymentMethodTypes: string[];
  }): Promise<{ clientSecret: string }> =>
    bodyOf(this.agent.post('connectedAccounts/stripe/setupIntent', body));
}
