import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { getCharge } from '@/app/requests/charges';
import { st } from '@/app/texts/st';
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import { delay } from '@/domain/time/delay';

const PAUSE_MS = 2000;
const MAX_LOOKS = 6;

/**
 * What became of a charge. The bank may take a while: the rider waits some seconds for it, and then
 * this fails and tells them that the outcome is open.
 */
export async function findChargeOutcome(chargeId: string): Promise<ChargeStatus> {
  for (let looks = 1; looks <= MAX_LOOKS; looks += 1) {
    const { status } = await getCharge(chargeId);
    if (status !== ChargeStatus.Pending) return status;
    if (looks < MAX_LOOKS) await delay(PAUSE_MS);
  }
  const { paymentPendingTitle, paymentPending } = st.payments;
  throw new UncertainOutcomeError(paymentPendingTitle(), paymentPending(), null);
}
