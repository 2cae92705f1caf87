/** How a chosen ride counts in the usage reports. */
export const JourneyTypeMixpanel = {
  Fixed: 'Fixed Route',
  Demand: 'Demand Response',
  Mixed: 'Mixed',
  Lyft: 'Lyft',
  WalkingOnly: 'Walking Only',
} as const;
export type JourneyTypeMixpanel = (typeof JourneyTypeMixpanel)[keyof typeof JourneyTypeMixpanel];
