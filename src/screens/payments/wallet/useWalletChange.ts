import { handleActionError } from '@/app/errors/handleActionError';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useLeave } from '@/ui/navigation/useLeave';
import { useAction } from '@/ui/state/useAction';

/**
 * Makes one change at a time to the wallet. After the platform's yes it confirms and goes back;
 * otherwise the rider is told, and stays. Tells the key of the change that runs. `send` answers false
 * when it has told the rider itself how the change went.
 */
export function useWalletChange<Key extends string>() {
  const confirmAndLeave = useConfirmAndLeave();
  const leave = useLeave();

  const { runningWith, run: change } = useAction(
    async (_key: Key, send: () => Promise<unknown>) => {
      const isTold = (await send()) === false;
      await PaymentMethodStore.fetchPaymentMethods();
      if (isTold) leave();
      else await confirmAndLeave(st.common.success());
    },
    {
      onFailure: async (error) => {
        handleActionError(error);
        await PaymentMethodStore.fetchPaymentMethods();
      },
    },
  );

  return { busyKey: runningWith?.[0], change };
}
