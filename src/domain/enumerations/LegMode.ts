/**
 * Ways to travel a leg, finer than `LegType`, which has one value for public transit.
 */
export const LegMode = {
  OnDemand: 'onDemand',
  Bus: 'bus',
  Train: 'train',
  Walk: 'walk',
  Tram: 'tram',
} as const;
export type LegMode = (typeof LegMode)[keyof typeof LegMode];
