import { useEffect, useState } from 'react';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';

/**
 * Fetches the ways to pay when a list of them opens; call it in an observer. Tells also whether
 * the rider's methods couldn't be had, and none are known from earlier.
 */
export function useRefreshOnOpen() {
  const [hasFailed, setHasFailed] = useState(false);

  const refresh = () =>
    PaymentMethodStore.fetchPaymentMethods().then((methods) => {
      setHasFailed(!methods);
      return PaymentMethodTypeStore.fetchPaymentMethodTypes();
    });
  useEffect(() => {
    void refresh();
  }, []);

  return {
    refresh,
    isMissing: hasFailed && PaymentMethodStore.paymentMethods.length === 0,
    isLoading: PaymentMethodStore.isLoading || PaymentMethodTypeStore.isLoading,
  };
}
