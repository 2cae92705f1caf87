import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { useFetched } from '@/ui/state/useFetched';

/**
 * Fetches the ways to pay when a list of them opens; call it in an observer. Tells also whether
 * the rider's methods couldn't be had, and none are known from earlier.
 */
export function useRefreshOnOpen() {
  const { answer: hasCome, isLoading, refresh } = useFetched(fetchWaysToPay);
  const isMissing = hasCome === false && PaymentMethodStore.paymentMethods.length === 0;
  return { refresh, isMissing, isLoading };
}

/** Tells whether the rider's methods came. */
async function fetchWaysToPay(): Promise<boolean> {
  const methods = await PaymentMethodStore.fetchPaymentMethods();
  await PaymentMethodTypeStore.fetchPaymentMethodTypes();
  // Until the types have come, nobody knows that cash is one.
  ServiceStore.judgePaymentMethods();
  return !!methods;
}
