/**
 * Two choices of basis, `pickup` and `relevant`, held as plain strings.
 */
export const OTPBasis = {
  Pickup: 'pickup',
  Relevant: 'relevant',
} as const;
export type OTPBasis = (typeof OTPBasis)[keyof typeof OTPBasis];
