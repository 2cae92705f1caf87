/**
 * Ways of billing: two on an annual basis, one metered monthly.
 */
export const BillingMethod = {
  AnnualProrated: 'annualProrated',
  AnnualBaseMonthlyOverage: 'annualBaseMonthlyOverage',
  MonthlyMetered: 'monthlyMetered',
} as const;
export type BillingMethod = (typeof BillingMethod)[keyof typeof BillingMethod];
