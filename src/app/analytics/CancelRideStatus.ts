/** How far a ride was when the rider went to cancel it. */
export const CancelRideStatus = {
  Processing: 'Processing',
  Matched: 'Matched',
  Scheduled: 'Scheduled',
} as const;
export type CancelRideStatus = (typeof CancelRideStatus)[keyof typeof CancelRideStatus];
