import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { MINUTE } from '@/domain/time/units';

/** The platform is asked for ongoing rides in this order. */
const STAGES: Record<RequestStatus, 'search' | 'approach' | 'drive' | 'end'> = {
  [RequestStatus.Accepted]: 'approach',
  [RequestStatus.Arriving]: 'approach',
  [RequestStatus.InProgress]: 'drive',
  [RequestStatus.Processing]: 'search',
  [RequestStatus.ServiceDisruption]: 'search',
  [RequestStatus.Completed]: 'end',
  [RequestStatus.NoDriversAvailable]: 'end',
  [RequestStatus.Cancelled]: 'end',
};

const listStatuses = (...stages: string[]): readonly RequestStatus[] =>
  (Object.keys(STAGES) as RequestStatus[]).filter((status) => stages.includes(STAGES[status]));

export const ONGOING_REQUEST_STATUS = listStatuses('search', 'approach', 'drive');

export const isOngoing = ({ status }: Pick<Request, 'status'>): boolean =>
  ONGOING_REQUEST_STATUS.includes(status);

export const PRE_PICKUP_REQUEST_STATUSES = listStatuses('approach');

/** In these the rider looks out for the vehicle or sits in it. */
export const STATUSES_WITH_VEHICLE = listStatuses('approach', 'drive');

/** In these the rider may still give up a ride that was booked for later. */
export const CANCELLABLE_STATUSES = listStatuses('search', 'approach');

/** Seconds before its requested pickup at which a ride becomes the active one. */
export const ACTIVE_REQUEST_BOUNDARY_FROM_NOW = 30 * MINUTE;
