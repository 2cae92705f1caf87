import { HOUR, MINUTE } from '@/domain/time/units';

/**
 * How far a pickup may move when a schedule changes: the nearer it is, the less. Infinite when
 * nothing bounds it.
 */
export class BumpingConstraintCalculator {
  static readonly PICKUP_TIME_LOCKED_INTO_PAST_MARGIN_S = 7 * MINUTE;
  static readonly PICKUP_TIME_LOCKED_INTO_FUTURE_MARGIN_S = 2 * MINUTE;

  static earliestSafeReschedulablePickupTs(pickupTs: number, referenceTs: number): number {
    const lead = pickupTs - referenceTs;
    if (lead < BumpingConstraintCalculator.PICKUP_TIME_LOCKED_INTO_PAST_MARGIN_S) return pickupTs;
    return lead < 2 * HOUR ? pickupTs - Math.round(lead / 6) : -Infinity;
  }

  static latestSafeReschedulablePickupTs(pickupTs: number, referenceTs: number): number {
    const lead = pickupTs - referenceTs;
    return lead < BumpingConstraintCalculator.PICKUP_TIME_LOCKED_INTO_FUTURE_MARGIN_S
      ? pickupTs
      : Infinity;
  }
}
