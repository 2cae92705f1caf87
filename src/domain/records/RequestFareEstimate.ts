import type { Fare, FareRedemption } from './Fare';

/** What a booked ride will cost after a change: the new fare, not the difference. */
export type RequestFareEstimate = {
  fare: Fare;
  fareRedemptions: FareRedemption[];
  requiresNewCharge: boolean;
};
