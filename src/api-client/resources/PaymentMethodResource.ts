/*
 * Reads, lists and deletes payment methods, shows the transactions of a wallet and tops a wallet
 * up. Calls about one payment method carry its id in the path, while a top-up carries its ids in
 * the body.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ListPage } from '@/api-client/agent/ListPage';
import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { Resources } from '@/domain/enumerations/Resources';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';

export class PaymentMethodResource extends GenericResource {
  get = this.buildGet<PaymentMethod>();
  list = this.buildList<PaymentMethod>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.PaymentMethods, agent);
  }

  /**
   * Makes one request without paging parameters, so the result is a single ListPage.
   */
  getWalletTransactions = async (paymentMethodId: string): Promise<ListPage<WalletTransaction>> =>
    bodyOf(this.agent.get(this.pathOf(paymentMethodId, 'walletTransactions')));

  /** Moves money from a card into the wallet, and makes the wallet if there is none. */
  addBalance = async (body: {
    userId: string;
    amountToAdd: number;
    /**
     * The method that pays, as opposed to the wallet that receives the money.
     */
    chargePaymentMethodId: string;
    /**
     * Names a type of wallet, not a wallet, because the user may not have one yet.
     */
    walletPaymentMethodTypeId: string;
    createdInterface: CreatedInterface;
  }): Promise<{ balance: number }> =>
    bodyOf(this.agent.post(`${this.resource}/wallet/addBalance`, body));
}
