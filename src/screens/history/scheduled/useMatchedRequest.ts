import { useState } from 'react';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { getRequest } from '@/app/requests/rides';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { isWithinPollingThreshold } from '../tripComponents/isWithinPollingThreshold';
import { useOnRideChange } from '../useOnRideChange';
import { useOnRideFailure } from '../useOnRideFailure';
import { useTripPoll } from '../useTripPoll';

/**
 * The ride as it was when the screen opened, or as the app has heard of it since. One whose vehicle is
 * chosen soon is read until that is done.
 */
export function useMatchedRequest(opened: Request) {
  const [request, setRequest] = useState(opened);
  const [isNearCutoff] = useState(() => isCutoffNear(opened));
  const isProcessing = request.status === RequestStatus.Processing;
  useTripPoll({
    isOn: isNearCutoff && isProcessing,
    fetchTrip: () => getRequest(opened.id),
    onFetched: (fetched) => setRequest((shown) => (isSameAnswer(shown, fetched) ? shown : fetched)),
  });
  const takeOver = (ride: Request) => {
    if (ride.id === opened.id) setRequest(ride);
  };
  useOnRideFailure(takeOver);
  useOnRideChange(takeOver);
  return { request, isMatchedSoon: isProcessing && isCutoffNear(request) };
}

const isCutoffNear = ({ matchCutoffTs }: Request): boolean =>
  isWithinPollingThreshold(matchCutoffTs ?? 0, Time.getNowTs());
