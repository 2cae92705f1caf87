import { MINUTE } from '@/domain/time/units';

/** Whether the search for a vehicle ends soon, or has ended. Both are Unix seconds. */
export const isWithinPollingThreshold = (ts: number, nowTs: number): boolean =>
  ts - nowTs <= 2 * MINUTE;
