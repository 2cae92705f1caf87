/**
 * Follows a request from processing through the ride to completion, with separate values for a
 * lack of drivers, a disruption and a cancellation.
 */
export const RequestStatus = {
  Processing: 'processing',
  NoDriversAvailable: 'noDriversAvailable',
  ServiceDisruption: 'serviceDisruption',
  Accepted: 'accepted',
  Arriving: 'arriving',
  InProgress: 'inProgress',
  Cancelled: 'cancelled',
  Completed: 'completed',
} as const;
export type RequestStatus = (typeof RequestStatus)[keyof typeof RequestStatus];
