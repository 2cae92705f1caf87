import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { ConfirmStripePaymentView } from './ConfirmStripePaymentView';

/** Lets the rider confirm a payment as their bank asks. */
export const ConfirmStripePayment = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ConfirmStripePayment>>();
  return <ConfirmStripePaymentView {...params} handleDismiss={useLeave()} />;
};
