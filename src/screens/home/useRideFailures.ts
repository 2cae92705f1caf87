import { compareStructural, reaction } from 'mobx';
import { useEffect } from 'react';
import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { RequestCompletionAlerts } from '@/screens/trips/RequestCompletionAlerts';
import { getRideTs } from '@/screens/trips/ride/getRideTs';

/**
 * Tells the rider of each ride that failed, wherever they are. One at a time: a new alert would take
 * the place of an open one. Off while the ride's own screen shows, which first leads the rider away.
 */
export function useRideFailures(isOn: boolean): void {
  useEffect(
    () =>
      isOn
        ? reaction(() => RequestStore.untoldFailure, tell, { fireImmediately: true })
        : undefined,
    [isOn],
  );

  // Only the next ride is polled. Of the later ones of a journey, the journey tells first.
  useEffect(
    () =>
      reaction(getRideStatuses, () => void RequestStore.refreshData().catch(() => {}), {
        equals: compareStructural,
      }),
    [],
  );
}

function tell(request: Request | null): void {
  if (!request) return;
  const rideTs = getRideTs(request);
  const onRead = () => RequestStore.stopAwaiting([request.id]);
  if (request.status === RequestStatus.NoDriversAvailable) {
    RequestCompletionAlerts.showNDAAlert(rideTs, onRead);
  } else {
    RequestCompletionAlerts.showCancelledAlert(rideTs, request.cancellationDetails?.reason, onRead);
  }
}

const getRideStatuses = () =>
  JourneyStore.activeJourney?.legs.filter(isOnDemandLeg).map(({ status }) => status);
