import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { RequiredProviderTypes } from '../methods/PaymentMethodRow';
import { AddPaymentMethodView } from './AddPaymentMethodView';

export interface AddPaymentMethodParams {
  paymentMethodTypeRequired?: RequiredProviderTypes;
  /** Called once the rider is back on the screen that opened this one. */
  onPaymentMethodSuccessfullyAdded?: (paymentMethodId: string) => unknown;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddPaymentMethod]: AddPaymentMethodParams;
    }
  }
}

export const AddPaymentMethod = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.AddPaymentMethod>>();

  return (
    <AddPaymentMethodView
      {...params}
      handleDismiss={() => navigation.goBack()}
      handleNavigateAddKavelo={(next) => navigation.navigate(ScreenName.AddKavelo, next)}
      handleNavigateAddStripePaymentMethodSession={(next) =>
        navigation.navigate(ScreenName.AddStripePaymentMethodSession, next)
      }
    />
  );
};
