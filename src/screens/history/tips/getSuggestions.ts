import { TipHelper } from '@/app/tips/TipHelper';
import type { Fare } from '@/domain/records/Fare';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { TipButtonKey } from './TipButtonKey';

export interface Suggestion {
  key: TipButtonKey;
  /** In minor units; null: the policy doesn't make this suggestion. */
  tipAmount: number | null;
  /** Null where the amount doesn't come from one. */
  percentage: number | null;
}

/** What a policy suggests for a fare, the smallest tip first. */
export function getSuggestions(fare: Pick<Fare, 'cost'>, policy: TipPolicy): Suggestion[] {
  const isByPercentage = TipHelper.shouldShowPercentage(fare.cost, policy);
  const suggest = (key: TipButtonKey, amount: number | null, percentage: number | null) => ({
    key,
    tipAmount: TipHelper.getButtonTipValue(fare, policy, amount, percentage),
    percentage: isByPercentage ? percentage : null,
  });

  return [
    suggest(
      TipButtonKey.SmallestSuggestion,
      policy.smallestTipAmountSuggestion,
      policy.smallestTipPercentageSuggestion,
    ),
    suggest(
      TipButtonKey.MediumSuggestion,
      policy.mediumTipAmountSuggestion,
      policy.mediumTipPercentageSuggestion,
    ),
    suggest(
      TipButtonKey.LargestSuggestion,
      policy.largestTipAmountSuggestion,
      policy.largestTipPercentageSuggestion,
    ),
  ];
}
