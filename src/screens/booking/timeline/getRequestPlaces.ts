import type { Request } from '@/domain/records/Request';
import type { TimelineProps } from './Timeline';

/** Where a booked ride begins and ends, with what the rider noted for the driver. */
export function getRequestPlaces(request: Request): TimelineProps {
  const { requestedPickupAddress, scheduledPickupAddress } = request;
  const { requestedDropoffAddress, scheduledDropoffAddress } = request;
  return {
    requestedPickupAddress,
    scheduledPickupAddress: scheduledPickupAddress ?? undefined,
    isPickupDifferentFromStart: scheduledPickupAddress !== requestedPickupAddress,
    requestedDropoffAddress,
    scheduledDropoffAddress: scheduledDropoffAddress ?? undefined,
    isDropoffDifferentFromEnd: scheduledDropoffAddress !== requestedDropoffAddress,
    pickupNotes: request.pickupNotes,
    dropoffNotes: request.dropoffNotes,
    pickupStopId: request.scheduledPickupStopId ?? undefined,
    dropoffStopId: request.scheduledDropoffStopId ?? undefined,
  };
}
