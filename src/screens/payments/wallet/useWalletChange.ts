import { useRef, useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';

/**
 * Makes one change at a time to the wallet. After the platform's yes it confirms and goes back;
 * otherwise the rider is told, and stays. Tells the key of the change that runs.
 */
export function useWalletChange<Key extends string>() {
  const [busyKey, setBusyKey] = useState<Key | null>(null);
  const isBusy = useRef(false);
  const confirmAndLeave = useConfirmAndLeave();

  const change = async (key: Key, send: () => Promise<unknown>): Promise<void> => {
    // A second press may come before the button shows that it is busy.
    if (isBusy.current) return;
    isBusy.current = true;
    setBusyKey(key);
    try {
      await send();
      await PaymentMethodStore.fetchPaymentMethods();
      await confirmAndLeave(st.common.success());
    } catch (error) {
      handleActionError(error);
      await PaymentMethodStore.fetchPaymentMethods();
    } finally {
      isBusy.current = false;
      setBusyKey(null);
    }
  };

  return { busyKey, change };
}
