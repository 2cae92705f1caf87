import type { ComponentProps } from 'react';
import { getJourneyFailure } from '@/app/journeys/JourneyLegHelpers';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import type { TripArrivalText } from './TripArrivalText';
import type { Trip } from './useFetchTrips';

type Arrival = ComponentProps<typeof TripArrivalText>;

export const describeTrip = (trip: Trip): Arrival =>
  RequestHelper.isTripRequest(trip) ? describeRequest(trip) : describeJourney(trip);

export const describeRequest = (request: Request): Arrival => ({
  estimatedDropoffTime: request.estimatedDropoffTime,
  showPickupDropoffWindows: request.showPickupDropoffWindows,
  status: request.status,
  originAddress: request.scheduledPickupAddress || request.requestedPickupAddress,
  destinationAddress: request.scheduledDropoffAddress || request.requestedDropoffAddress,
});

export const describeJourney = (journey: Journey): Arrival => ({
  estimatedDropoffTime: {
    ts: journey.scheduledEndTs,
    minTs: journey.scheduledMinEndTs,
    maxTs: journey.scheduledMaxEndTs,
  },
  showPickupDropoffWindows: false,
  status: getStatus(journey),
  // A journey that loses its ride isn't cancelled by that. One that is cancelled says only so.
  failure: journey.cancelledTs ? '' : getJourneyFailure(journey),
  originAddress: journey.requestedStartAddress,
  destinationAddress: journey.requestedEndAddress,
});

/** A journey has no status of its own. */
function getStatus(journey: Journey): RequestStatus | undefined {
  if (journey.cancelledTs) return RequestStatus.Cancelled;

  const now = Time.getNowTs();
  const isUnderWay = journey.scheduledMinStartTs <= now && now <= journey.scheduledMaxEndTs;
  return isUnderWay ? RequestStatus.InProgress : undefined;
}
