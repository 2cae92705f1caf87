import { ActivityIndicator, StyleSheet } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { lightColors } from '@/ui/theme/lightColors';
import { useMethodChange } from './useMethodChange';

type Props = Partial<ReturnType<typeof useMethodChange>> & {
  /** Null: the organisation's default way to pay. */
  paymentMethodId: string | null;
  /** Called once the platform has said yes. */
  onAfterSetDefault: () => unknown;
};

export const PaymentDefaultButton = ({ paymentMethodId, onAfterSetDefault, ...shared }: Props) => {
  const { busyKey, change } = { ...useMethodChange(), ...shared };
  const makeDefault = async () => {
    if (await PaymentMethodStore.setDefault(paymentMethodId)) await onAfterSetDefault();
  };

  return busyKey === 'makeDefault' ? (
    <ActivityIndicator color={lightColors.interactivePrimary} style={styles.spinner} />
  ) : (
    <DecisiveButton
      title={st.screens.viewPaymentMethod.makeDefault()}
      onPress={() => void change('makeDefault', makeDefault)}
      disabled={!!busyKey}
      testID="makeDefaultPaymentMethod"
    />
  );
};

/** As high as the button, so that nothing moves. */
const styles = StyleSheet.create({ spinner: { height: 56 } });
