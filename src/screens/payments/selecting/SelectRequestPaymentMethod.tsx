import { useRoute } from '@react-navigation/native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type {
  PaymentSelection,
  ServicePaymentRules,
} from '@/app/payments/RequestPaymentMethodHelper';
import { SelectRequestPaymentMethodView } from './SelectRequestPaymentMethodView';
import { usePickerNavigation } from './usePickerNavigation';

export interface SelectRequestPaymentMethodParams {
  /** Holds the choice; the screen reads it and leaves the writing to `onPaymentMethodPress`. */
  estimateInputStore: EstimateInputStore;
  onPaymentMethodPress: (selection: PaymentSelection) => void;
  /** Without it all of the organisation's ways to pay are offered. */
  selectedService?: ServicePaymentRules | null;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SelectRequestPaymentMethod]: SelectRequestPaymentMethodParams;
    }
  }
}

/** Lets the rider choose how to pay for a ride. */
export const SelectRequestPaymentMethod = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.SelectRequestPaymentMethod>>();
  return <SelectRequestPaymentMethodView {...params} {...usePickerNavigation()} />;
};
