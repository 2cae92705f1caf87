/**
 * Tells the marker for boarding a fixed leg from the one for leaving it.
 */
export const FixedLegMarkerType = {
  Board: 'board',
  Exit: 'exit',
} as const;
export type FixedLegMarkerType = (typeof FixedLegMarkerType)[keyof typeof FixedLegMarkerType];
