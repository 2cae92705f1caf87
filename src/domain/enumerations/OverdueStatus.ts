/**
 * How badly something is overdue, rising from none through warning to critical.
 */
export const OverdueStatus = {
  None: 'none',
  Warning: 'warning',
  Critical: 'critical',
} as const;
export type OverdueStatus = (typeof OverdueStatus)[keyof typeof OverdueStatus];
