/**
 * One Google Maps error has a name here: several locations were found.
 */
export const GoogleMapsError = {
  MultipleLocationsFound: 'MultipleLocationsFound',
} as const;
export type GoogleMapsError = (typeof GoogleMapsError)[keyof typeof GoogleMapsError];
