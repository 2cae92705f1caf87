/**
 * Ground for predicting a request: a return on the same day, or how recently or often it was
 * booked.
 */
export const RequestPredictionType = {
  SameDayReturn: 'sameDayReturn',
  RecentlyBooked: 'recentlyBooked',
  FrequentByDayTime: 'frequentByDayTime',
  FrequentlyBooked: 'frequentlyBooked',
} as const;
export type RequestPredictionType =
  (typeof RequestPredictionType)[keyof typeof RequestPredictionType];
