import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import { useLeave } from '@/ui/navigation/useLeave';
import { AddStripePaymentMethodSessionView } from './AddStripePaymentMethodSessionView';

export interface AddStripePaymentMethodSessionParams {
  stripeMethodType: StripePaymentMethodType;
  onPaymentMethodSuccessfullyAdded: (paymentMethodId: string) => unknown;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddStripePaymentMethodSession]: AddStripePaymentMethodSessionParams;
    }
  }
}

export const AddStripePaymentMethodSession = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.AddStripePaymentMethodSession>>();
  return <AddStripePaymentMethodSessionView {...params} handleDismiss={useLeave()} />;
};
