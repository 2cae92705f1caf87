/**
 * Outside platforms by name; the values are capitalised, so comparisons must keep the case.
 */
export const ExternalPlatform = {
  Routematch: 'Routematch',
  Trapeze: 'Trapeze',
} as const;
export type ExternalPlatform = (typeof ExternalPlatform)[keyof typeof ExternalPlatform];
