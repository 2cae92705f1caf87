import { MINUTE } from '@/domain/time/units';

/** What the ride of a rider who flagged a vehicle down may take longer than the direct one. */
export const FlagDownConstants = {
  /** Generous: the rider sits in the vehicle already. */
  FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY: 30 * MINUTE,
  /** On top of the detour that the match brought. */
  FLAG_DOWN_POST_MATCH_TRAVEL_DURATION_FLEXIBILITY: 5 * MINUTE,
} as const;
