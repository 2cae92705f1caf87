import { Constants } from './Constants';

/** The ride-hailing partner: where it answers, and as whom the app comes to it. */
export const LyftConstants = {
  LYFT_HOST: Constants.LYFT_HOST ?? 'https://www.lyft.example',
  LYFT_CLIENT_ID: Constants.LYFT_CLIENT_ID ?? 'Zr5pXn2QwT-m',
  /** The rider's past trips with the partner. */
  LYFT_RIDE_LINK: Constants.LYFT_RIDE_LINK ?? 'https://ride.lyft.example/profile/rides?tab=All',
} as const;
