/**
 * Picks past or scheduled journeys for a list; the keys are in capitals, the values not.
 */
export const ListJourneyType = {
  PAST: 'past',
  SCHEDULED: 'scheduled',
} as const;
export type ListJourneyType = (typeof ListJourneyType)[keyof typeof ListJourneyType];
