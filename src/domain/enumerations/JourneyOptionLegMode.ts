/**
 * Ways to travel a leg of a journey option; the strings equal those of `LegMode`, so the compiler
 * takes either type for the other.
 */
export const JourneyOptionLegMode = {
  OnDemand: 'onDemand',
  Bus: 'bus',
  Train: 'train',
  Walk: 'walk',
  Tram: 'tram',
} as const;
export type JourneyOptionLegMode = (typeof JourneyOptionLegMode)[keyof typeof JourneyOptionLegMode];
