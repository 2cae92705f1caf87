/**
 * Marks whether a timer event starts or stops the timer.
 */
export const CaseTimerEventType = {
  Start: 'start',
  Stop: 'stop',
} as const;
export type CaseTimerEventType = (typeof CaseTimerEventType)[keyof typeof CaseTimerEventType];
