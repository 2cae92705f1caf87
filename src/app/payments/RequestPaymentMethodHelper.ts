import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { paymentMethodBrandNameMap } from './paymentMethodBrandNameMap';
import { PaymentMethodStore } from './PaymentMethodStore';
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';

/** What a service says about payment; a service without the list takes any way of paying. */
export type ServicePaymentRules = { serviceEnabledPaymentMethodTypes?: readonly string[] };

/** A ride is paid with one of the rider's methods, or in a way that the app doesn't charge. */
export type PaymentSelection = {
  paymentMethodId: string | null;
  paymentMethodTypeId: string | null;
};

/** One way to pay for a ride, as the rider chooses it. */
export interface PaymentOption {
  name: string;
  description: string;
  value: PaymentSelection;
  icon: PaymentIcon;
  configType: PaymentMethodTypeConfigType;
  /** A button that leads to buying the means of payment outside the app. */
  purchaseButtonEnabled?: boolean;
  purchaseButtonText?: string;
  purchaseButtonLink?: string;
}

export type PaymentIcon = 'credit-card' | 'coins' | 'ticket' | 'car-bus';

export class RequestPaymentMethodHelper {
  /** All ways to pay that the service accepts and this rider has. */
  static getPaymentMethodOptions(service?: ServicePaymentRules | null): PaymentOption[] {
    const { paymentMethodTypes, getPaymentMethodType } = PaymentMethodTypeStore;
    const accepted =
      service?.serviceEnabledPaymentMethodTypes ?? paymentMethodTypes.map(({ id }) => id);
    const locale = LanguageHelper.getCurrentLanguageCodeFull();

    return accepted
      .flatMap((id) => {
        const type = getPaymentMethodType(id);
        if (!type) return [];
        return type.paymentProvider ? optionsOfMethods(type) : [optionOfType(type)];
      })
      .sort((a, b) => a.name.localeCompare(b.name, locale));
  }

  static getPaymentMethodTypeIcon(type?: PaymentMethodType | null): PaymentIcon {
    if (type?.paymentProvider) return 'credit-card';
    if (type?.isDefault) return 'coins';
    return type?.configType === PaymentMethodTypeConfigType.Ticket ? 'ticket' : 'car-bus';
  }

  static getPaymentMethodName(method: NamedMethod): string {
    const brand: string | undefined = paymentMethodBrandNameMap[method.brand];
    if (method.connectedAccountType === ConnectedAccountType.Wallet) {
      const type = PaymentMethodTypeStore.getPaymentMethodType(method.paymentMethodTypeId);
      return type?.name ?? brand;
    }
    // The platform may know brands that this app doesn't.
    if (!brand) return st.screens.addPaymentMethod.creditCard();
    return method.last4Digits ? `${brand} • ${method.last4Digits}` : brand;
  }

  /** Nothing that the service accepts can be used without one of the rider's payment methods. */
  static isPaymentMethodRequiredForService({
    serviceEnabledPaymentMethodTypes: accepted,
  }: ServicePaymentRules): boolean {
    // A type that isn't known yet counts as one that the app charges.
    return accepted?.every((id) => !isWithoutProvider(id)) ?? false;
  }

  static isPaymentMethodTypeEnabledForService(
    paymentMethodTypeId: string,
    { serviceEnabledPaymentMethodTypes: accepted }: ServicePaymentRules,
  ): boolean {
    return accepted?.includes(paymentMethodTypeId) ?? false;
  }

  static isPaymentMethodEnabledForService(
    paymentMethodId: string,
    service: ServicePaymentRules,
  ): boolean {
    const typeId = PaymentMethodStore.getPaymentMethodById(paymentMethodId)?.paymentMethodTypeId;
    return (
      !!typeId && RequestPaymentMethodHelper.isPaymentMethodTypeEnabledForService(typeId, service)
    );
  }
}

type NamedMethod = Pick<
  PaymentMethod,
  'brand' | 'connectedAccountType' | 'last4Digits' | 'paymentMethodTypeId'
>;

const isWithoutProvider = (paymentMethodTypeId: string): boolean => {
  const type = PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId);
  return !!type && !type.paymentProvider;
};

function optionsOfMethods(type: PaymentMethodType): PaymentOption[] {
  const defaultId = AuthenticatorHelper.rider?.defaultPaymentMethodId;
  return PaymentMethodStore.paymentMethods
    .filter(({ paymentMethodTypeId }) => paymentMethodTypeId === type.id)
    .map((method) => ({
      name: RequestPaymentMethodHelper.getPaymentMethodName(method),
      description: method.id === defaultId ? st.screens.paymentMethods.defaultSubtitle() : '',
      value: { paymentMethodId: method.id, paymentMethodTypeId: type.id },
      icon: RequestPaymentMethodHelper.getPaymentMethodTypeIcon(type),
      configType: type.configType,
    }));
}

const optionOfType = (type: PaymentMethodType): PaymentOption => ({
  name: type.name,
  description: type.description,
  value: { paymentMethodId: null, paymentMethodTypeId: type.id },
  icon: RequestPaymentMethodHelper.getPaymentMethodTypeIcon(type),
  configType: type.configType,
  purchaseButtonEnabled: type.purchaseButtonEnabled,
  purchaseButtonText: type.purchaseButtonText,
  purchaseButtonLink: type.purchaseButtonLink,
});
