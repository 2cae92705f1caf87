import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoadingStore } from '@/app/LoadingStore';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { CancelButton } from '@/ui/buttons/CancelButton';
import type { PaymentMethodParams } from './PaymentMethodParams';

/** `onAfterDelete` is called once the method is gone. */
type Props = PaymentMethodParams & { onAfterDelete: () => unknown };

export const PaymentDeleteButton = observer(({ paymentMethodId, onAfterDelete }: Props) => {
  const [loading] = useState(() => new LoadingStore());

  const handlePress = async () => {
    const isGone = await loading.execute(PaymentMethodStore.deletePaymentMethod(paymentMethodId));
    if (isGone) await onAfterDelete();
  };

  return (
    <CancelButton
      title={st.screens.viewPaymentMethod.remove()}
      onPress={handlePress}
      loading={loading.isLoading()}
      testID="removePaymentMethod"
    />
  );
});
