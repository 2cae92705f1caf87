import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';

/** The rider's default, if it is of a kind that pays here. What they pay rides with may be another. */
export function getDefaultMethodId(...accepted: ConnectedAccountType[]): string | null {
  const method = PaymentMethodStore.defaultPaymentMethod;
  return method && accepted.includes(method.connectedAccountType) ? method.id : null;
}
