/**
 * Pay data is pending until it is completed or skipped.
 */
export const PayDataStatus = {
  Pending: 'pending',
  Completed: 'completed',
  Skipped: 'skipped',
} as const;
export type PayDataStatus = (typeof PayDataStatus)[keyof typeof PayDataStatus];
