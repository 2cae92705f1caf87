/**
 * Why a workflow is paused: an admin did it, or a circular call or too many failures led to it.
 */
export const WorkflowPauseReason = {
  ManuallyPausedByAdmin: 'manuallyPausedByAdmin',
  CircularCallDetected: 'circularCallDetected',
  TooManyFailures: 'tooManyFailures',
} as const;
export type WorkflowPauseReason = (typeof WorkflowPauseReason)[keyof typeof WorkflowPauseReason];
