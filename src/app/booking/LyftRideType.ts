/** The kinds of rides of the ride-hailing partner. */
export const LyftRideType = {
  Lux: 'lyft_lux',
  LyftPremier: 'lyft_premier',
  LyftLine: 'lyft_line',
  LyftLuxSuv: 'lyft_luxsuv',
  Lyft: 'lyft',
  LyftPlus: 'lyft_plus',
} as const;
export type LyftRideType = (typeof LyftRideType)[keyof typeof LyftRideType];
