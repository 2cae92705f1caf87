import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';

interface WaitInfo {
  timeText: string;
  /** The text counts down; otherwise it is a time of day. */
  showTimer: boolean;
}

const LONGEST_COUNTDOWN = 10 * MINUTE;

/** How long the search for a vehicle may still take. */
export function computeWaitInfo(cutoffTs: number): WaitInfo {
  const remaining = Math.max(0, cutoffTs - Time.getNowTs());
  if (remaining > LONGEST_COUNTDOWN) {
    const timeText = formatTimeAccordingToOrg({ value: cutoffTs, timeFormat: 'LT' });
    return { timeText, showTimer: false };
  }
  const seconds = String(remaining % MINUTE).padStart(2, '0');
  return { timeText: `${Math.floor(remaining / MINUTE)}:${seconds}`, showTimer: true };
}
