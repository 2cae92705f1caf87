import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { ConfirmStripePaymentView } from './ConfirmStripePaymentView';

/** Lets the rider confirm a payment as their bank asks. */
export const ConfirmStripePayment = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ConfirmStripePayment>>();
  const handleDismiss = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  return <ConfirmStripePaymentView {...params} handleDismiss={handleDismiss} />;
};
