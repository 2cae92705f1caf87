import type { TipPolicyType } from '@/domain/enumerations/TipPolicyType';

/** A percentage of 15 means 15 % of the fare's cost. */
export type TipPolicy = {
  id: string;
  type: TipPolicyType;
  smallestTipAmountSuggestion: number | null;
  mediumTipAmountSuggestion: number | null;
  largestTipAmountSuggestion: number | null;
  smallestTipPercentageSuggestion: number | null;
  mediumTipPercentageSuggestion: number | null;
  largestTipPercentageSuggestion: number | null;
  /** From this cost on a threshold policy suggests percentages. */
  switchToPercentageThreshold: number | null;
};
