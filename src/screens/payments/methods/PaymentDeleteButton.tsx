import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { CancelButton } from '@/ui/buttons/CancelButton';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { useMethodChange } from './useMethodChange';

/** `onAfterDelete` is called once the method is gone. */
type Props = PaymentMethodParams &
  Partial<ReturnType<typeof useMethodChange>> & { onAfterDelete: () => unknown };

export const PaymentDeleteButton = ({ paymentMethodId, onAfterDelete, ...shared }: Props) => {
  const { busyKey, change } = { ...useMethodChange(), ...shared };
  const remove = async () => {
    if (await PaymentMethodStore.deletePaymentMethod(paymentMethodId)) await onAfterDelete();
  };

  return (
    <CancelButton
      title={st.screens.viewPaymentMethod.remove()}
      onPress={() => void change('remove', remove)}
      loading={busyKey === 'remove'}
      disabled={!!busyKey}
      testID="removePaymentMethod"
    />
  );
};
