import { makeAutoObservable, observableRef } from 'mobx';
import { demandRecord } from '@/app/answers/demandRecord';
import { keepUnchanged } from '@/app/answers/keepUnchanged';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleError } from '@/app/errors/handleError';
import { toUncertainCharge } from '@/app/errors/toUncertainCharge';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, listOf, recordWith } from '@/app/persistence/storedFields';
import { getReadingApi, getWritingApi } from '@/app/requests/getApi';
import { ChangeOnce } from '@/app/requests/ChangeOnce';
import {
  deletePaymentMethod,
  listPaymentMethods,
  postKavelo,
  setDefaultPaymentMethod,
} from '@/app/requests/paymentMethods';
import { isTopUpOf, listTopUps } from '@/app/requests/wallet';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodTypeStatus } from '@/domain/enumerations/PaymentMethodTypeStatus';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import { RIDER_WEB_HOST } from '@/domain/hosts';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';

/** The rider's own cards, accounts and wallet. */
export class PaymentMethodStoreClass implements PersistedStore {
  readonly name = 'PaymentMethodStore';
  readonly storedFields = { paymentMethods: listOf(recordWith({ id: isId })) };

  paymentMethods: readonly PaymentMethod[] = [];
  /** Whether the platform has listed them since the start: what was stored may be out of date. */
  areKnown = false;
  walletTransactions: readonly WalletTransaction[] = [];
  /** Whose transactions these are. They outlive the session, and the next rider has another wallet. */
  transactionsWalletId: string | null = null;
  isLoading = false;

  private readonly latestMethods = new LatestRiderCall();
  private readonly latestTransactions = new LatestRiderCall();
  private topUps = new ChangeOnce<{ id?: string; balance: number }>();

  constructor() {
    makeAutoObservable(
      this,
      {
        paymentMethods: observableRef,
        walletTransactions: observableRef,
      },
      { autoBind: true },
    );
  }

  get defaultPaymentMethod(): PaymentMethod | null {
    return this.paymentMethods.find((method) => method.default) ?? null;
  }

  getPaymentMethodById(id: string | null | undefined): PaymentMethod | undefined {
    return this.paymentMethods.find((method) => method.id === id);
  }

  getWallet(): PaymentMethod | null {
    return (
      this.paymentMethods.find(
        ({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Wallet,
      ) ?? null
    );
  }

  /** For a screen to show. Null until the wallet's own have come: those held may be another rider's. */
  getTransactionsOfWallet(): readonly WalletTransaction[] | null {
    const wallet = this.getWallet();
    if (!wallet) return [];
    return wallet.id === this.transactionsWalletId ? this.walletTransactions : null;
  }

  update(changed: PaymentMethod): void {
    const { id } = demandRecord(changed);
    this.change(this.paymentMethods.map((method) => (method.id === id ? changed : method)));
  }

  create(method: PaymentMethod): string {
    this.change([...this.paymentMethods, demandRecord(method)]);
    return method.id;
  }

  delete(id: string): void {
    this.change(this.paymentMethods.filter((method) => method.id !== id));
  }

  /** Null: the rider pays in the organisation's default way, and no method is the default. */
  updateDefaultPaymentMethod(id: string | null): void {
    this.change(
      this.paymentMethods.map((method) => {
        const isDefault = method.id === id;
        return method.default === isDefault ? method : { ...method, default: isDefault };
      }),
    );
  }

  /** Answers what the platform holds, and nothing when that couldn't be learnt. */
  async fetchPaymentMethods(): Promise<readonly PaymentMethod[] | undefined> {
    const isWanted = this.latestMethods.begin();
    return this.load(async () => {
      const methods = await listPaymentMethods();
      if (isWanted()) this.setPaymentMethods(methods);
      return methods;
    }, true);
  }

  /** Opens the card provider's page on which a payment method of the type is added. */
  async createStripeSession(type: StripePaymentMethodType): Promise<string> {
    const session = await getWritingApi().connectedAccounts.postStripeSession({
      paymentMethodTypes: [type],
      // The card provider puts the session's id in place of the braces.
      successUrl: `${RIDER_WEB_HOST}/success?sc_checkout=success%26sc_sid={CHECKOUT_SESSION_ID}`,
      cancelUrl: `${RIDER_WEB_HOST}/cancel?sc_checkout=cancel`,
    });
    return demandRecord(session, 'sessionId').sessionId;
  }

  /**
   * Moves money into the rider's wallet, and answers what is in it then. What an earlier try moved,
   * though no answer came, isn't charged again: `onMadeEarlier` has to tell the rider so.
   */
  async addWalletBalance(
    userId: string,
    amountToAdd: number,
    chargePaymentMethodId: string,
    onMadeEarlier?: (balance: number) => void,
  ): Promise<number> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const { paymentMethods, paymentMethodTypes } = getWritingApi();
    const { data: types } = await paymentMethodTypes.list(
      { status: PaymentMethodTypeStatus.Active },
      true,
    );
    const wallet = types.find(
      ({ paymentProvider }) => paymentProvider?.type === PaymentProviderType.Wallet,
    );
    if (!wallet) throw new Error('Wallet payment method type not found');

    const topUp = {
      userId,
      amountToAdd,
      chargePaymentMethodId,
      walletPaymentMethodTypeId: wallet.id,
      createdInterface: WebViewHelper.getCreatedInterface(),
    };
    let wasMadeEarlier = true;
    const { balance } = await this.topUps.make({
      purpose: amountToAdd,
      list: () => listTopUps(amountToAdd),
      send: () => {
        wasMadeEarlier = false;
        return paymentMethods.addBalance(topUp);
      },
      explainUnknown: toUncertainCharge,
    });
    // The old balance would read as if nothing had been added, should the list not be refreshed.
    const held = this.getWallet();
    if (held && isNumber(balance) && isCurrent()) this.update({ ...held, balance });
    if (wasMadeEarlier) onMadeEarlier?.(balance);
    return balance;
  }

  /** Tells whether they came, and never fails. */
  async getWalletTransactions(): Promise<boolean> {
    const isWanted = this.latestTransactions.begin();
    const wallet = this.getWallet();
    if (!wallet) {
      this.setWalletTransactions([], null);
      return true;
    }

    const hasCome = await this.load(async () => {
      const page = await getReadingApi().paymentMethods.getWalletTransactions(wallet.id);
      const { data } = demandRecord(page, 'data');
      if (isWanted()) this.setWalletTransactions(data, wallet.id);
      return true;
    }, true);
    return hasCome ?? false;
  }

  /** For when the rider sees what went in: from then on, another top-up of the same sum is one more. */
  noteTopUpsShown(): void {
    const shown = this.getTransactionsOfWallet() ?? [];
    this.topUps.noteShown((amount) => shown.filter((each) => isTopUpOf(each, amount)));
  }

  /**
   * Links a transit card and answers the id of its payment method; null when it isn't linked, which
   * the rider has been told then.
   */
  async createKavelo(kaveloId: string): Promise<string | null> {
    try {
      const { id } = await postKavelo(kaveloId);
      await this.fetchPaymentMethods();
      return id;
    } catch (error) {
      handleActionError(error);
      return null;
    }
  }

  /** Tells whether the method is gone. If it isn't, the rider has been told. */
  async deletePaymentMethod(id: string): Promise<boolean> {
    const isDeleted = await this.load(async (isCurrent) => {
      await deletePaymentMethod(id);
      if (isCurrent()) this.delete(id);
      return isCurrent();
    });
    return isDeleted ?? false;
  }

  /**
   * Tells whether it is the default now. If it isn't, the rider has been told. Null stands for the
   * organisation's default way to pay.
   */
  async setDefault(defaultPaymentMethodId: string | null): Promise<boolean> {
    const isSet = await this.load(async () => {
      if (!(await setDefaultPaymentMethod(defaultPaymentMethodId))) return false;

      this.updateDefaultPaymentMethod(defaultPaymentMethodId);
      return true;
    });
    return isSet ?? false;
  }

  setLoading(isLoading: boolean): void {
    this.isLoading = isLoading;
  }

  clear(): void {
    this.topUps = new ChangeOnce();
    this.paymentMethods = [];
    this.areKnown = false;
    this.isLoading = false;
  }

  /** Runs what needs a signed-in rider, busy meanwhile. Nothing comes back when it fails. */
  private async load<Result>(
    operation: (isCurrent: () => boolean) => Promise<Result>,
    silent = false,
  ): Promise<Result | undefined> {
    this.setLoading(true);
    try {
      if (!AuthenticatorHelper.userOrgToken) return undefined;
      return await operation(AuthenticatorHelper.beginSession());
    } catch (error) {
      if (silent) handleError({ error, silent });
      else handleActionError(error);
      return undefined;
    } finally {
      this.setLoading(false);
    }
  }

  private change(methods: readonly PaymentMethod[]): void {
    // An answer that is on its way doesn't know of the change.
    this.latestMethods.cancel();
    this.paymentMethods = methods;
  }

  private setPaymentMethods(methods: readonly PaymentMethod[]): void {
    this.paymentMethods = keepUnchanged(this.paymentMethods, methods);
    this.areKnown = true;
  }

  private setWalletTransactions(
    transactions: readonly WalletTransaction[],
    walletId: string | null,
  ): void {
    this.walletTransactions = transactions;
    this.transactionsWalletId = walletId;
  }
}

export const PaymentMethodStore = new PaymentMethodStoreClass();
