import { compareStructural, reaction } from 'mobx';
import { useEffect } from 'react';
import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { SECOND_TAP_MS } from '@/app/SECOND_TAP_MS';
import { openAlert } from '@/device/openAlert';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { RequestCompletionAlerts } from '@/screens/trips/RequestCompletionAlerts';
import { getRideTs } from '@/screens/trips/ride/getRideTs';

/**
 * Tells the rider of each ride that failed, wherever they are. Off while the ride's own screen shows,
 * which first leads the rider away.
 */
export function useRideFailureAlerts(isOn: boolean): void {
  useEffect(() => {
    if (!isOn) return undefined;
    const stopTelling = reaction(
      () => RequestStore.untoldFailure !== null,
      (isAny) => isAny && tellNext(),
      { fireImmediately: true },
    );
    // A second tap on the answer would close the news unread.
    let timer: ReturnType<typeof setTimeout>;
    const stopWaiting = openAlert.onAnswered(() => {
      clearTimeout(timer);
      timer = setTimeout(tellNext, SECOND_TAP_MS);
    });
    return () => {
      stopTelling();
      stopWaiting();
      clearTimeout(timer);
    };
  }, [isOn]);

  // Only the next ride is polled. Of the later ones of a journey, the journey tells first.
  useEffect(
    () =>
      reaction(getRideStatuses, () => void RequestStore.refreshData().catch(() => {}), {
        equals: compareStructural,
      }),
    [],
  );
}

/**
 * Waits until the open alert is answered, which may be about money. What another alert has hidden is
 * told again.
 */
function tellNext(): void {
  const request = RequestStore.untoldFailure;
  if (!request || openAlert.isThere()) return;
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
