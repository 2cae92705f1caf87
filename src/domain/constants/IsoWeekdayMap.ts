import { DayOfWeek } from '@/domain/enumerations/DayOfWeek';

/** ISO weeks count from Monday as 1. */
export const IsoWeekdayMap: Record<number, DayOfWeek> = {
  1: DayOfWeek.Monday,
  2: DayOfWeek.Tuesday,
  3: DayOfWeek.Wednesday,
  4: DayOfWeek.Thursday,
  5: DayOfWeek.Friday,
  6: DayOfWeek.Saturday,
  7: DayOfWeek.Sunday,
};
