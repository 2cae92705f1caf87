import { makeAutoObservable, observableRef } from 'mobx';
import { demandRecord } from '@/app/answers/demandRecord';
import { handleSilently } from '@/app/errors/handleSilently';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, isText, listOf, recordWith } from '@/app/persistence/storedFields';
import { ChangeOnce } from '@/app/requests/ChangeOnce';
import { listPromos, redeemPromos } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { PromoAllocationStatus } from '@/domain/enumerations/PromoAllocationStatus';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';

const isPromotion = recordWith({
  id: isId,
  expiryTs: isNumber,
  maxAmount: isNumber,
  amountRedeemed: isNumber,
  currency: isText,
});

/** The promotions that the rider can still use. Only the promo screens refresh it. */
export class PromoStoreClass implements PersistedStore {
  readonly name = 'PromoStore';
  readonly storedFields = { promotions: listOf(isPromotion) };

  /** Soonest to expire first. */
  promotions: readonly PromoAllocation[] = [];
  loading = false;

  private readonly latest = new LatestRiderCall();
  private redemptions = new ChangeOnce<PromoAllocation>(isPromotion);

  constructor() {
    makeAutoObservable(this, { promotions: observableRef }, { autoBind: true });
  }

  /** Tells whether the answer came, and never fails. */
  async getPromos(): Promise<boolean> {
    const isWanted = this.latest.begin();
    this.setLoading(true);
    try {
      const answer = await listPromos();
      if (answer && isWanted()) {
        this.setPromotions(
          answer.data.filter(({ status }) => status === PromoAllocationStatus.Unused),
        );
      }
      return !!answer;
    } catch (error) {
      handleSilently(error);
      return false;
    } finally {
      this.setLoading(false);
    }
  }

  /** Done only when the rider has the promotion. */
  async redeemPromo(code: string): Promise<void> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const { userOrgToken } = AuthenticatorHelper;
    this.setLoading(true);
    try {
      const { id: userId } = AuthenticatorHelper.getUser();
      const promo = await this.redemptions.make({
        purpose: code,
        list: async () => demandRecord(await listPromos(), 'data').data,
        send: async () => demandRecord((await redeemPromos(userOrgToken, userId, code))?.body),
      });
      if (isCurrent()) this.add(promo);
    } finally {
      this.setLoading(false);
    }
  }

  setLoading(loading: boolean): void {
    this.loading = loading;
  }

  clear(): void {
    this.redemptions = new ChangeOnce(isPromotion);
    this.promotions = [];
    this.loading = false;
  }

  private add(promo: PromoAllocation): void {
    // An answer that is on its way doesn't know of it.
    this.latest.cancel();
    this.setPromotions(
      [...this.promotions.filter(({ id }) => id !== promo.id), promo].sort(
        (one, other) => one.expiryTs - other.expiryTs,
      ),
    );
  }

  private setPromotions(promotions: readonly PromoAllocation[]): void {
    this.promotions = promotions;
  }
}

export const PromoStore = new PromoStoreClass();
