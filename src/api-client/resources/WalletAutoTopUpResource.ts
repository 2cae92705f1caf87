/*
 * Creates, patches and deletes wallet auto top-ups, with no get or list. Deletion is named
 * `delete`, and for id `w` it calls `DELETE paymentMethods/wallet/autoTopUp/w`.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { WalletAutoTopUp } from '@/domain/records/WalletAutoTopUp';

export class WalletAutoTopUpResource extends GenericResource {
  patch = this.buildPatch<WalletAutoTopUp>();
  post = this.buildPost<WalletAutoTopUp>();
  delete = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.WalletAutoTopUp, agent);
  }
}
