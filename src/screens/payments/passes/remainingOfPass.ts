import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { DateTime } from '@/domain/time/DateTime';
import { Time } from '@/domain/time/Time';

type Validity = Pick<FarePassAllocation, 'status' | 'startTs' | 'endTs'>;
type Balance = Pick<FarePassAllocation, 'status' | 'amountRedeemed'> & {
  farePass: Pick<FarePassAllocation['farePass'], 'amount'>;
};

/** "3 days", "A month"; nothing outside the time of the pass. */
export function getTimeRemaining({ startTs, endTs }: Validity): string | null {
  const now = Time.getNowTs();
  if (!startTs || !endTs || now < startTs || now >= endTs) return null;

  const text = DateTime.unix(endTs).from(DateTime.unix(now), true);
  // The rest stays as it is: German nouns have capitals.
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** From 0 to 100. */
export function findTimePercentRemaining({ status, startTs, endTs }: Validity): number {
  const now = Time.getNowTs();
  if (!startTs || !endTs || now >= endTs || isOver(status)) return 0;
  if (now <= startTs) return 100;
  return 100 * (1 - (now - startTs) / (endTs - startTs));
}

/** From 0 to 100. */
export function findBalancePercentRemaining({
  status,
  farePass: { amount },
  amountRedeemed = 0,
}: Balance): number {
  if (!amount || isOver(status)) return 0;
  return 100 * Math.min(1, Math.max(0, (amount - amountRedeemed) / amount));
}

const isOver = (status: FarePassAllocationStatus): boolean =>
  status === FarePassAllocationStatus.Deactivated || status === FarePassAllocationStatus.Expired;
