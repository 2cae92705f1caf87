/**
 * Tells matching for the next available ride from matching for a scheduled one.
 */
export const MatchingEndpoint = {
  NextAvailable: 'nextAvailable',
  Scheduled: 'scheduled',
} as const;
export type MatchingEndpoint = (typeof MatchingEndpoint)[keyof typeof MatchingEndpoint];
