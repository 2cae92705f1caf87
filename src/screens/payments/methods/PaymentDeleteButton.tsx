import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { useAction } from '@/ui/state/useAction';
import type { PaymentMethodParams } from './PaymentMethodParams';

/** `onAfterDelete` is called once the method is gone. */
type Props = PaymentMethodParams & { onAfterDelete: () => unknown };

export const PaymentDeleteButton = ({ paymentMethodId, onAfterDelete }: Props) => {
  const deletion = useAction(async () => {
    if (await PaymentMethodStore.deletePaymentMethod(paymentMethodId)) await onAfterDelete();
  });

  return (
    <CancelButton
      title={st.screens.viewPaymentMethod.remove()}
      onPress={deletion.run}
      loading={deletion.isRunning}
      testID="removePaymentMethod"
    />
  );
};
