import { observer } from 'mobx-react-lite';
import { Image, StyleSheet } from 'react-native';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { PaymentDefaultButton } from './PaymentDefaultButton';
import { PaymentMethodScreen } from './PaymentMethodScreen';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewDefaultPaymentMethod]: NoParams;
    }
  }
}

export const ViewDefaultPaymentMethod = observer(() => {
  const confirmAndLeave = useConfirmAndLeave();

  return (
    <PaymentMethodScreen>
      <Image aria-hidden source={Images.wallet} style={styles.wallet} resizeMode="contain" />
      <Text textCenter>{st.screens.viewDefault.description()}</Text>
      <PaymentDefaultButton
        paymentMethodId={null}
        onAfterSetDefault={() =>
          confirmAndLeave(st.screens.viewPaymentMethod.confirmationForMakingDefault())
        }
      />
    </PaymentMethodScreen>
  );
});

const styles = StyleSheet.create({ wallet: { width: 120, height: 120, alignSelf: 'center' } });
