/**
 * Life of a fare pass allocation; being used up, expiring and being deactivated are three separate
 * ends.
 */
export const FarePassAllocationStatus = {
  Active: 'active',
  Depleted: 'depleted',
  Expired: 'expired',
  Deactivated: 'deactivated',
} as const;
export type FarePassAllocationStatus =
  (typeof FarePassAllocationStatus)[keyof typeof FarePassAllocationStatus];
