import { AlertHelper } from '@/app/alerts/AlertHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';

const texts = st.screens.paymentMethods;

/**
 * Makes a rider's first payment method the default, and asks about every further one. The question is
 * up when this returns; what follows runs once it is answered, and not at all when it is dismissed.
 */
export async function showSetDefaultPaymentMethodModal(
  paymentMethodId: string,
  onAnswered?: (paymentMethodId: string) => unknown,
): Promise<void> {
  const confirm = () => void showConfirmation({ text: st.screens.addPaymentMethod.confirmation() });

  // A list that couldn't be refreshed may hold one of the rider's others alone.
  const [first, ...others] = PaymentMethodStore.paymentMethods;
  if (first?.id === paymentMethodId && others.length === 0) {
    await PaymentMethodStore.setDefault(paymentMethodId);
    confirm();
    await onAnswered?.(paymentMethodId);
    return;
  }

  const makeDefault = async () => {
    confirm();
    await PaymentMethodStore.setDefault(paymentMethodId);
    await onAnswered?.(paymentMethodId);
  };
  const keepDefault = async () => {
    confirm();
    await onAnswered?.(paymentMethodId);
  };
  AlertHelper.alert(
    texts.setDefaultTitle(),
    texts.setDefaultText(),
    [
      { text: texts.setDefaultOk(), onPress: makeDefault },
      { text: texts.setDefaultCancel(), style: 'cancel', onPress: keepDefault },
    ],
    { cancelable: true },
  );
}
