import { useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useAction } from '@/ui/state/useAction';

/**
 * Makes one change at a time to the wallet. After the platform's yes it confirms and goes back;
 * otherwise the rider is told, and stays. Tells the key of the change that runs.
 */
export function useWalletChange<Key extends string>() {
  const [latestKey, setLatestKey] = useState<Key | null>(null);
  const confirmAndLeave = useConfirmAndLeave();

  const { isRunning, run: change } = useAction(
    async (key: Key, send: () => Promise<unknown>) => {
      setLatestKey(key);
      await send();
      await PaymentMethodStore.fetchPaymentMethods();
      await confirmAndLeave(st.common.success());
    },
    {
      onFailure: async (error) => {
        handleActionError(error);
        await PaymentMethodStore.fetchPaymentMethods();
      },
    },
  );

  return { busyKey: isRunning ? latestKey : null, change };
}
