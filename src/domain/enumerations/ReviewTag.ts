/**
 * Topics that a review can be tagged with, covering the driver, the ride, the stops and the app.
 * `lateDriver` and `noShow` are also strings of `RequestCancellationReason`.
 */
export const ReviewTag = {
  AppExperience: 'appExperience',
  Professionalism: 'professionalism',
  AboveAndBeyond: 'aboveAndBeyond',
  Comfort: 'comfort',
  Driving: 'driving',
  OnTime: 'onTime',
  Traffic: 'traffic',
  LateDriver: 'lateDriver',
  Dropoff: 'dropoff',
  Pickup: 'pickup',
  BusyService: 'busyService',
  NoShow: 'noShow',
  StopLocation: 'stopLocation',
  Price: 'price',
  TransitConnection: 'transitConnection',
} as const;
export type ReviewTag = (typeof ReviewTag)[keyof typeof ReviewTag];
