/*
 * Gives payment method types typed get, list, patch and post calls from the base class. No delete
 * call is built here. The initialisers run once super has returned.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';

export class PaymentMethodTypeResource extends GenericResource {
  get = this.buildGet<PaymentMethodType>();
  list = this.buildList<PaymentMethodType>();
  patch = this.buildPatch<PaymentMethodType>();
  post = this.buildPost<PaymentMethodType>();

  constructor(agent: HttpAgent) {
    super(Resources.PaymentMethodTypes, agent);
  }
}
