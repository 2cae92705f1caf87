/**
 * A pay call is in progress until it has completed or failed.
 */
export const PayCallStatus = {
  InProgress: 'inProgress',
  Completed: 'completed',
  Failed: 'failed',
} as const;
export type PayCallStatus = (typeof PayCallStatus)[keyof typeof PayCallStatus];
