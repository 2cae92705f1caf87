export const ReviewRating = {
  Positive: 'positive',
  Negative: 'negative',
} as const;
export type ReviewRating = (typeof ReviewRating)[keyof typeof ReviewRating];
