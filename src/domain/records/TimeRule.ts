import type { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';

/** Operating hours. Both times are seconds after local midnight. */
export type TimeRule = { startTs: number; endTs: number; days: TimeRuleDays };
