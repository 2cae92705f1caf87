import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { PaymentMethodRowBrand } from '../methods/PaymentMethodRow';
import { RiderPaymentMethodList } from '../methods/RiderPaymentMethodList';
import type { SelectRiderPaymentMethodParams } from './SelectRiderPaymentMethod';
import { useAddPaymentMethod } from '../adding/useAddPaymentMethod';
import type { PickerNavigation } from './usePickerNavigation';

type Props = SelectRiderPaymentMethodParams & PickerNavigation;

export const SelectRiderPaymentMethodView = observer(
  ({ onPaymentMethodPress, handleDismiss, handleNavigateAddPaymentMethod, ...list }: Props) => {
    const choose = async (paymentMethodId: string | null) => {
      await onPaymentMethodPress(paymentMethodId);
      handleDismiss();
    };
    const adding = useAddPaymentMethod({
      paymentMethodTypeRequired: list.paymentMethodTypeRequired,
      handleNavigateAddPaymentMethod,
      onAdded: choose,
    });

    const handleSelect = async (paymentMethodId: string | null, brand: PaymentMethodRowBrand) => {
      await onPaymentMethodPress(paymentMethodId);
      AnalyticsHelper.track(EventName.RideOptionsEventPaymentConfirm, { paymentType: brand });
      handleDismiss();
    };

    return (
      <RiderPaymentMethodList
        {...list}
        {...adding}
        showSelected
        onSelectPaymentMethod={(id, brand) => void handleSelect(id, brand)}
      />
    );
  },
);
