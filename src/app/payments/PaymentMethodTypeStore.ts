import { makeAutoObservable, observableRef } from 'mobx';
import { keepUnchanged } from '@/app/answers/keepUnchanged';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, listOf, recordWith } from '@/app/persistence/storedFields';
import { listPaymentMethodTypes } from '@/app/requests/paymentMethods';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { PaymentMethodType, PaymentProvider } from '@/domain/records/PaymentMethodType';

/** The ways to pay that the organisation offers its riders. */
export class PaymentMethodTypeStoreClass implements PersistedStore {
  readonly name = 'PaymentMethodTypeStore';
  readonly storedFields = { paymentMethodTypes: listOf(recordWith({ id: isId })) };

  /** Oldest first. */
  paymentMethodTypes: readonly PaymentMethodType[] = [];
  isLoading = false;

  private readonly latest = new LatestRiderCall();

  constructor() {
    makeAutoObservable(this, { paymentMethodTypes: observableRef }, { autoBind: true });
  }

  /** The choice of cash: what applies when the rider chooses nothing. */
  get defaultPaymentMethodType(): PaymentMethodType | null {
    return this.paymentMethodTypes.find(({ isDefault }) => isDefault) ?? null;
  }

  get walletPaymentMethodType(): PaymentMethodType | null {
    return (
      this.paymentMethodTypes.find(
        ({ paymentProvider }) => paymentProvider?.type === PaymentProviderType.Wallet,
      ) ?? null
    );
  }

  get ticketPaymentMethodType(): PaymentMethodType | null {
    return (
      this.paymentMethodTypes.find(
        ({ configType }) => configType === PaymentMethodTypeConfigType.Ticket,
      ) ?? null
    );
  }

  getPaymentMethodType(id: string): PaymentMethodType | null {
    return this.paymentMethodTypes.find((type) => type.id === id) ?? null;
  }

  /** One for each type that has one, all or those of the given types. */
  getAllPaymentProvidersByType(types?: readonly string[]): PaymentProvider[] {
    return this.paymentMethodTypes.flatMap(({ paymentProvider }) =>
      paymentProvider && (types?.includes(paymentProvider.type) ?? true) ? [paymentProvider] : [],
    );
  }

  getAllPaymentProvidersType(): PaymentProviderType[] {
    return this.getAllPaymentProvidersByType().map(({ type }) => type);
  }

  getPaymentProviderByType(type: PaymentProviderType): PaymentProvider | null {
    return this.getAllPaymentProvidersByType([type])[0] ?? null;
  }

  async fetchPaymentMethodTypes(): Promise<void> {
    const isWanted = this.latest.begin();
    this.setLoading(true);
    try {
      if (!AuthenticatorHelper.userOrgToken) return;
      const types = await listPaymentMethodTypes();
      if (isWanted()) this.setPaymentMethodTypes(types);
    } catch (error) {
      handleSilently(error);
    } finally {
      this.setLoading(false);
    }
  }

  setLoading(isLoading: boolean): void {
    this.isLoading = isLoading;
  }

  clear(): void {
    this.paymentMethodTypes = [];
    this.isLoading = false;
  }

  private setPaymentMethodTypes(types: readonly PaymentMethodType[]): void {
    this.paymentMethodTypes = keepUnchanged(this.paymentMethodTypes, types);
  }
}

export const PaymentMethodTypeStore = new PaymentMethodTypeStoreClass();
