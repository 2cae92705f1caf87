/**
 * How tips are offered; the values are shorter than their keys, as `fixed` for `FixedOnly`.
 */
export const TipPolicyType = {
  FixedOnly: 'fixed',
  PercentageOnly: 'percentage',
  PercentageThreshold: 'threshold',
} as const;
export type TipPolicyType = (typeof TipPolicyType)[keyof typeof TipPolicyType];
