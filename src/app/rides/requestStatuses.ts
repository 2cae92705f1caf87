import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { MINUTE } from '@/domain/time/units';

export const ONGOING_REQUEST_STATUS: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
  RequestStatus.Processing,
  RequestStatus.ServiceDisruption,
];

export const PRE_PICKUP_REQUEST_STATUSES: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
];

/** In these the rider looks out for the vehicle or sits in it. */
export const STATUSES_WITH_VEHICLE: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
];

/** Seconds before its requested pickup at which a ride becomes the active one. */
export const ACTIVE_REQUEST_BOUNDARY_FROM_NOW = 30 * MINUTE;
