/**
 * Sorts legs into three broad kinds; `LegMode` tells bus, train and tram apart.
 */
export const LegType = {
  OnDemand: 'onDemand',
  PublicTransit: 'publicTransit',
  Walking: 'walking',
} as const;
export type LegType = (typeof LegType)[keyof typeof LegType];
