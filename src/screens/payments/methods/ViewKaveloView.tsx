import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { PaymentMethodStoreClass } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { PaymentMethodControls } from './PaymentMethodControls';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { PaymentMethodScreen } from './PaymentMethodScreen';
import { ViewTextInput } from './ViewTextInput';

type Props = PaymentMethodParams & {
  paymentMethodStore: Pick<PaymentMethodStoreClass, 'getPaymentMethodById'>;
};

export const ViewKaveloView = observer(({ paymentMethodId, paymentMethodStore }: Props) => {
  const card = paymentMethodStore.getPaymentMethodById(paymentMethodId);
  if (!card) return null;

  return (
    <PaymentMethodScreen>
      <View style={styles.card}>
        <SvgIconWrapper
          icon={SvgIcon.KaveloCardFront}
          widthPercentage={100}
          heightPercentage={100}
        />
      </View>
      <Text>{st.screens.viewKavelo.description()}</Text>
      <ViewTextInput title={st.screens.addKavelo.placeholder()} value={card.externalId ?? ''} />
      <PaymentMethodControls paymentMethodId={paymentMethodId} />
    </PaymentMethodScreen>
  );
});

const styles = StyleSheet.create({ card: { width: '100%', aspectRatio: 120 / 79 } });
