import type { ComponentProps } from 'react';
import { getFailedRide, getFailureText } from '@/app/journeys/JourneyLegHelpers';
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
  failure: describeFailure(journey),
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

/** Without its ride the journey isn't cancelled, but can't be made as planned. */
function describeFailure(journey: Journey): string {
  const failedRide = journey.cancelledTs ? undefined : getFailedRide(journey);
  return failedRide ? getFailureText(failedRide) : '';
}
