import { Constants } from './Constants';

/** The other ride-hailing partner. */
export const UberConstants = {
  /** The rider's past trips in the partner's app. */
  UBER_DEEP_LINK: Constants.UBER_DEEP_LINK ?? 'https://riders.uber.example/trips',
} as const;
