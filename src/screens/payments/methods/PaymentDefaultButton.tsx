import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  /** Null: the organisation's default way to pay. */
  paymentMethodId: string | null;
  /** Called once the platform has said yes. */
  onAfterSetDefault: () => unknown;
}

export const PaymentDefaultButton = ({ paymentMethodId, onAfterSetDefault }: Props) => {
  const [isBusy, setIsBusy] = useState(false);

  const handlePress = async () => {
    setIsBusy(true);
    const isSet = await PaymentMethodStore.setDefault(paymentMethodId);
    setIsBusy(false);
    if (isSet) await onAfterSetDefault();
  };

  return isBusy ? (
    <ActivityIndicator color={lightColors.interactivePrimary} style={styles.spinner} />
  ) : (
    <PrimaryButton
      title={st.screens.viewPaymentMethod.makeDefault()}
      onPress={handlePress}
      testID="makeDefaultPaymentMethod"
    />
  );
};

/** As high as the button, so that nothing moves. */
const styles = StyleSheet.create({ spinner: { height: 56 } });
