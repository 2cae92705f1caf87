import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { PaymentDefaultButton } from './PaymentDefaultButton';
import { PaymentDeleteButton } from './PaymentDeleteButton';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { useMethodChange } from './useMethodChange';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';

const texts = st.screens.viewPaymentMethod;

/** Removes one of the rider's methods, or makes it the default. */
export const PaymentMethodControls = observer(({ paymentMethodId }: PaymentMethodParams) => {
  const confirmAndLeave = useConfirmAndLeave();
  const changing = useMethodChange();
  if (!PaymentMethodStore.getPaymentMethodById(paymentMethodId)) return null;

  return (
    <View style={styles.buttons}>
      <PaymentDeleteButton
        {...changing}
        paymentMethodId={paymentMethodId}
        onAfterDelete={() => confirmAndLeave(texts.confirmationForRemoving())}
      />
      <PaymentDefaultButton
        {...changing}
        paymentMethodId={paymentMethodId}
        onAfterSetDefault={() => confirmAndLeave(texts.confirmationForMakingDefault())}
      />
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { gap: 16 } });
