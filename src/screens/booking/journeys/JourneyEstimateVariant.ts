export const JourneyEstimateVariant = {
  /** A row among the ride options. */
  OPTION: 0,
  /** The head of the card on which a journey is booked. */
  HEADER: 1,
} as const;
export type JourneyEstimateVariant =
  (typeof JourneyEstimateVariant)[keyof typeof JourneyEstimateVariant];
