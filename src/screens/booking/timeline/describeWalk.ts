import { st } from '@/app/texts/st';
import { roundSecondsToMinutesMinOne } from '@/app/time/timeTexts';

/** "Walk for 4 min" */
export const describeWalk = (seconds: number | null): string =>
  st.components.journey.walkDurationAccessibilityLabel({
    minutes: roundSecondsToMinutesMinOne(seconds ?? 0),
  });
