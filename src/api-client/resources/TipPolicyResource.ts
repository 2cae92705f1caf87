/*
 * Binds the five generic record operations to the tip policies resource, four of them typed by
 * `TipPolicy`. The field initialisers run after `super` returns, so the builders work on an
 * instance the base class has already constructed.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { TipPolicy } from '@/domain/records/TipPolicy';

export class TipPolicyResource extends GenericResource {
  get = this.buildGet<TipPolicy>();
  list = this.buildList<TipPolicy>();
  patch = this.buildPatch<TipPolicy>();
  post = this.buildPost<TipPolicy>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.TipPolicies, agent);
  }
}
