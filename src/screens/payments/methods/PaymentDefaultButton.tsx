import { ActivityIndicator, StyleSheet } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useAction } from '@/ui/state/useAction';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  /** Null: the organisation's default way to pay. */
  paymentMethodId: string | null;
  /** Called once the platform has said yes. */
  onAfterSetDefault: () => unknown;
}

export const PaymentDefaultButton = ({ paymentMethodId, onAfterSetDefault }: Props) => {
  const { isRunning, run } = useAction(async () => {
    if (await PaymentMethodStore.setDefault(paymentMethodId)) await onAfterSetDefault();
  });

  return isRunning ? (
    <ActivityIndicator color={lightColors.interactivePrimary} style={styles.spinner} />
  ) : (
    <PrimaryButton
      title={st.screens.viewPaymentMethod.makeDefault()}
      onPress={run}
      testID="makeDefaultPaymentMethod"
    />
  );
};

/** As high as the button, so that nothing moves. */
const styles = StyleSheet.create({ spinner: { height: 56 } });
