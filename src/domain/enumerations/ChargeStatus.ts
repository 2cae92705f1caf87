/**
 * States of a charge; RequiresAction is neither success nor failure.
 */
export const ChargeStatus = {
  Pending: 'pending',
  RequiresAction: 'requiresAction',
  Succeeded: 'succeeded',
  Failed: 'failed',
} as const;
export type ChargeStatus = (typeof ChargeStatus)[keyof typeof ChargeStatus];
