import { showFailure } from '@/app/errors/showFailure';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';

const texts = st.screens.addPaymentMethod;

/**
 * The card provider doesn't tell what a rider has added with it: it is the newest of their methods.
 * When the list can't be had, the rider is told, and none is taken for the new one.
 */
export async function fetchAddedStripeMethod(): Promise<PaymentMethod | null> {
  const methods = await PaymentMethodStore.fetchPaymentMethods();
  if (!methods) {
    showFailure(texts.confirmation(), texts.listNotRefreshed());
    return null;
  }
  const [newest = null] = methods
    .filter(({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Stripe)
    .sort((a, b) => b.createdAt - a.createdAt);
  return newest;
}
