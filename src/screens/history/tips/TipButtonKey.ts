export const TipButtonKey = {
  SmallestSuggestion: 'smallest',
  MediumSuggestion: 'medium',
  LargestSuggestion: 'largest',
  NoTip: 'no-tip',
} as const;
export type TipButtonKey = (typeof TipButtonKey)[keyof typeof TipButtonKey];
