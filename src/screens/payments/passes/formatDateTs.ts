import { DateTime } from '@/domain/time/DateTime';

/** Date and time on the device's clock, in its language; empty for a time that isn't set. */
export const formatDateTs = (ts: number | null | undefined): string =>
  ts ? DateTime.unix(ts).format('LL LT') : '';
