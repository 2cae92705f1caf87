/*
 * Tells whether an allocation starts after `nowTs`, in seconds; a start at that very second, a
 * missing start or no allocation gives false.
 */
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { Time } from '@/domain/time/Time';

export const isUpcomingAllocation = (
  allocation: Pick<FarePassAllocation, 'startTs'> | null | undefined,
  nowTs: number = Time.getNowTs(),
): boolean => !!allocation?.startTs && allocation.startTs > nowTs;
