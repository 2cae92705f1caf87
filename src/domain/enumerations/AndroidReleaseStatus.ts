/**
 * States of an Android release, with a separate value for an unspecified status.
 */
export const AndroidReleaseStatus = {
  Completed: 'completed',
  Draft: 'draft',
  Halted: 'halted',
  InProgress: 'inProgress',
  StatusUnspecified: 'statusUnspecified',
} as const;
export type AndroidReleaseStatus = (typeof AndroidReleaseStatus)[keyof typeof AndroidReleaseStatus];
