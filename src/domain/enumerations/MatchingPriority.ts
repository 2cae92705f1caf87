/**
 * Two grades of matching priority; unlike `ServiceFleetPriority`, there is no medium.
 */
export const MatchingPriority = {
  Low: 'low',
  High: 'high',
} as const;
export type MatchingPriority = (typeof MatchingPriority)[keyof typeof MatchingPriority];
