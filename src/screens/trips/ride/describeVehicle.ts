import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Vehicle } from '@/domain/records/Vehicle';

/** "Blue Tallberg City 8" */
export const describeVehicle = ({ color, make, model }: Vehicle): string =>
  [color, make, model].filter(Boolean).join(' ');

/** In these the rider looks out for the vehicle or sits in it. */
export const STATUSES_WITH_VEHICLE: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
];
