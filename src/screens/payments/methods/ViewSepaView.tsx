import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { PaymentMethodStoreClass } from '@/app/payments/PaymentMethodStore';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { PaymentMethodControls } from './PaymentMethodControls';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { PaymentMethodScreen } from './PaymentMethodScreen';
import { RiderPaymentMethodHelper } from './RiderPaymentMethodHelper';

type Props = PaymentMethodParams & {
  paymentMethodStore: Pick<PaymentMethodStoreClass, 'getPaymentMethodById'>;
};

const HIDDEN_DIGITS = '*'.repeat(18);

export const ViewSepaView = observer(({ paymentMethodId, paymentMethodStore }: Props) => {
  const account = paymentMethodStore.getPaymentMethodById(paymentMethodId);
  if (!account) return null;

  return (
    <PaymentMethodScreen>
      <View style={styles.box}>
        <SvgIconWrapper icon={SvgIcon.SepaIcon} widthFixed={80} heightFixed={48} />
        <Text
          s18
          numberOfLines={1}
          adjustsFontSizeToFit
          aria-label={RiderPaymentMethodHelper.getShortPaymentMethodName(account)}
        >
          {`${HIDDEN_DIGITS}${account.last4Digits ?? ''}`}
        </Text>
      </View>
      <PaymentMethodControls paymentMethodId={paymentMethodId} />
    </PaymentMethodScreen>
  );
});

const styles = StyleSheet.create({
  box: { gap: 24, padding: 24, borderRadius: 16, backgroundColor: colors.white },
});
