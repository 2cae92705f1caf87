import { observer } from 'mobx-react-lite';
import { RequestPaymentMethodHelper } from '@/app/payments/RequestPaymentMethodHelper';
import { RequestPaymentMethodList } from './RequestPaymentMethodList';
import type { SelectRequestPaymentMethodParams } from './SelectRequestPaymentMethod';
import { useAddPaymentMethod } from '../adding/useAddPaymentMethod';
import type { PickerNavigation } from './usePickerNavigation';

type Props = SelectRequestPaymentMethodParams & PickerNavigation;

export const SelectRequestPaymentMethodView = observer(
  ({
    estimateInputStore,
    onPaymentMethodPress,
    selectedService,
    handleDismiss,
    handleNavigateAddPaymentMethod,
  }: Props) => {
    const { paymentMethodId = null, paymentMethodTypeId = null } =
      estimateInputStore.estimateInput ?? {};
    const adding = useAddPaymentMethod({
      handleNavigateAddPaymentMethod,
      onAdded: (addedId) =>
        onPaymentMethodPress({ paymentMethodId: addedId, paymentMethodTypeId: null }),
    });

    return (
      <RequestPaymentMethodList
        {...adding}
        paymentMethods={RequestPaymentMethodHelper.getPaymentMethodOptions(selectedService)}
        selectedPaymentMethod={{ paymentMethodId, paymentMethodTypeId }}
        onSelectPaymentMethod={onPaymentMethodPress}
        handleConfirm={handleDismiss}
      />
    );
  },
);
