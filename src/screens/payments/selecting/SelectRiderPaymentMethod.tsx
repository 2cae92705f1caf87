import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { RequiredProviderTypes } from '../methods/PaymentMethodRow';
import { SelectRiderPaymentMethodView } from './SelectRiderPaymentMethodView';
import { usePickerNavigation } from './usePickerNavigation';

export interface SelectRiderPaymentMethodParams {
  isCashEnabled: boolean;
  selectedPaymentMethodId: string | null;
  paymentMethodTypeRequired?: RequiredProviderTypes;
  /** Null stands for the organisation's default way to pay. Waited for before the screen closes. */
  onPaymentMethodPress: (paymentMethodId: string | null) => unknown;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SelectRiderPaymentMethod]: SelectRiderPaymentMethodParams;
    }
  }
}

/** Lets the rider choose one of their payment methods. */
export const SelectRiderPaymentMethod = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.SelectRiderPaymentMethod>>();
  return <SelectRiderPaymentMethodView {...params} {...usePickerNavigation()} />;
};
