import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';

/** What a service says about payment; a service without the list takes any way of paying. */
export type ServicePaymentRules = { serviceEnabledPaymentMethodTypes?: readonly string[] };

export class RequestPaymentMethodHelper {
  /** Nothing that the service accepts can be used without one of the rider's payment methods. */
  static isPaymentMethodRequiredForService({
    serviceEnabledPaymentMethodTypes: accepted,
  }: ServicePaymentRules): boolean {
    // A type that isn't known yet counts as one that the app charges.
    return accepted?.every((id) => !isWithoutProvider(id)) ?? false;
  }
}

const isWithoutProvider = (paymentMethodTypeId: string): boolean =>
  PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId)?.paymentProvider === null;
