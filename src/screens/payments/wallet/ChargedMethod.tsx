import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { FieldError } from '@/ui/fields/FieldError';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { RiderPaymentMethodHelper } from '../methods/RiderPaymentMethodHelper';
import type { SelectRiderPaymentMethodParams } from '../selecting/SelectRiderPaymentMethod';

interface Props {
  title: string;
  paymentMethodId: string | null;
  error?: string;
  onChange: (paymentMethodId: string | null) => void;
  disabled?: boolean;
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
}

/** Which card fills the wallet, and the way to another one. */
export const ChargedMethod = observer(
  ({
    title,
    paymentMethodId,
    error,
    onChange,
    disabled,
    handleNavigateSelectPaymentMethod,
  }: Props) => {
    const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);

    const openPicker = () =>
      handleNavigateSelectPaymentMethod({
        isCashEnabled: false,
        selectedPaymentMethodId: paymentMethodId,
        paymentMethodTypeRequired: [PaymentProviderType.Stripe],
        onPaymentMethodPress: onChange,
      });

    return (
      <View>
        <Text variant="smSecondary">{title}</Text>
        <View style={styles.row}>
          <Text flexShrink1>
            {method && RiderPaymentMethodHelper.getShortPaymentMethodName(method)}
          </Text>
          <TextButton
            text={st.components.confirmPurchase.changePaymentMethod()}
            textVariant="interactive"
            role="button"
            onPress={disabled ? undefined : openPicker}
          />
        </View>
        <FieldError touched error={error} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
});
