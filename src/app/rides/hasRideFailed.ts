import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';

/** Whether the ride won't take place, though the rider hasn't cancelled it. */
export const hasRideFailed = ({ status, cancellationDetails }: Request): boolean =>
  status === RequestStatus.NoDriversAvailable ||
  (status === RequestStatus.Cancelled &&
    !!cancellationDetails &&
    cancellationDetails.cancelledBy !== RequestCancelledBy.Rider);
