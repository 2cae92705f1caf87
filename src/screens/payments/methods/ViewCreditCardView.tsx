import { observer } from 'mobx-react-lite';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentCardVisual } from './PaymentCardVisual';
import { PaymentMethodControls } from './PaymentMethodControls';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { PaymentMethodScreen } from './PaymentMethodScreen';

export const ViewCreditCardView = observer(({ paymentMethodId }: PaymentMethodParams) => {
  const paymentMethod = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
  if (!paymentMethod) return null;

  return (
    <PaymentMethodScreen>
      <PaymentCardVisual paymentMethod={paymentMethod} />
      <PaymentMethodControls paymentMethodId={paymentMethodId} />
    </PaymentMethodScreen>
  );
});
