import { showFailure } from '@/app/errors/showFailure';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { delay } from '@/domain/time/delay';

const texts = st.screens.addPaymentMethod;

/** The platform may hear of a new method later than the rider is done. */
const LOOKS = 3;
const PAUSE_MS = 1000;

/**
 * The card provider doesn't tell what a rider has added with it: it is the newest of the methods that
 * they didn't have before. When it can't be had, the rider is told, and none is taken for the new one.
 */
export async function fetchAddedStripeMethod(
  formerMethods: readonly PaymentMethod[],
): Promise<PaymentMethod | null> {
  const formerIds = new Set(formerMethods.map(({ id }) => id));
  for (let look = 0; look < LOOKS; look += 1) {
    if (look > 0) await delay(PAUSE_MS);
    const methods = await PaymentMethodStore.fetchPaymentMethods();
    const [newest] = (methods ?? [])
      .filter(({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Stripe)
      .filter(({ id }) => !formerIds.has(id))
      .sort((a, b) => b.createdAt - a.createdAt);
    if (newest) return newest;
    if (!methods) break;
  }
  showFailure(texts.confirmation(), texts.listNotRefreshed());
  return null;
}
