/*
 * Creates and patches payment providers through the base class, and reads the global Stripe
 * configuration from a fixed path below the resource. That read takes query parameters and no
 * provider id.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class PaymentProviderResource extends GenericResource {
  patch = this.buildPatch();
  post = this.buildPost();

  constructor(agent: HttpAgent) {
    super(Resources.PaymentProviders, agent);
  }

  getStripeGlobalConfig = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${this.resource}/stripe/globalConfig`, { params }));
}
