import { makeAutoObservable } from 'mobx';
import { handleSilently } from '@/app/errors/handleSilently';
import { getTipPolicy } from '@/app/requests/rides';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Request } from '@/domain/records/Request';
import type { TipPolicy } from '@/domain/records/TipPolicy';

/** How rides may be tipped. */
export class TipPolicyStoreClass {
  readonly name = 'TipPolicyStore';

  /** By request id, so that a ride keeps the policy it was first seen with. */
  tipPolicyMap = new Map<string, TipPolicy>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Null when the ride's service takes no tips, and when no answer comes. */
  async getTipPolicyResponse({
    id,
    serviceId,
  }: Pick<Request, 'id' | 'serviceId'>): Promise<TipPolicy | null> {
    const known = this.tipPolicyMap.get(id);
    if (known) return known;

    const service = ServiceStore.servicesMap.get(serviceId);
    if (!service?.enableTipping || !service.tipPolicyId) return null;

    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      const policy = await getTipPolicy(service.tipPolicyId);
      if (!policy || !isCurrent()) return null;
      this.keepPolicy(id, policy);
      return policy;
    } catch (error) {
      handleSilently(error);
      return null;
    }
  }

  clear(): void {
    this.tipPolicyMap.clear();
  }

  private keepPolicy(requestId: string, policy: TipPolicy): void {
    this.tipPolicyMap.set(requestId, policy);
  }
}

export const TipPolicyStore = new TipPolicyStoreClass();
