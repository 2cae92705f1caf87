/**
 * Three grades of fraud level for a rider, rising from low to high.
 */
export const RiderFraudLevel = {
  Low: 'low',
  Medium: 'medium',
  High: 'high',
} as const;
export type RiderFraudLevel = (typeof RiderFraudLevel)[keyof typeof RiderFraudLevel];
