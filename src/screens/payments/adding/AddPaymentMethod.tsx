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
  /** This screen and those it opens. The rider may have left them while the new method was fetched. */
  const stack = navigation.getParent();

  return (
    <AddPaymentMethodView
      {...params}
      handleDismiss={() => {
        if (stack?.isFocused()) navigation.goBack();
      }}
      handleDismissStack={() => {
        if (stack?.isFocused()) stack.goBack();
      }}
      handleNavigateAddKavelo={(next) => navigation.navigate(ScreenName.AddKavelo, next)}
      handleNavigateAddStripePaymentMethodSession={(next) =>
        navigation.navigate(ScreenName.AddStripePaymentMethodSession, next)
      }
    />
  );
};
