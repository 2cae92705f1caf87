import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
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
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.AddStripePaymentMethodSession>>();
  return (
    <AddStripePaymentMethodSessionView
      {...params}
      handleDismiss={() => {
        // The rider may have left while the new method was fetched.
        if (navigation.isFocused()) navigation.goBack();
      }}
    />
  );
};
