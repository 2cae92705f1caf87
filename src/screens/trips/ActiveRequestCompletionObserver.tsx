import { reaction } from 'mobx';
import { useEffect } from 'react';
import { hasRideFailed } from '@/app/rides/hasRideFailed';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { useEffectEvent } from '@/ui/state/useEffectEvent';

interface Props {
  onNoDriversAvailable?: (request: Request) => void;
  /** Called when the ride was cancelled by anyone but the rider. */
  onCancelled?: (request: Request) => void;
  onCompleted?: (request: Request) => void;
  /** Called when the rider has no active ride any more and none of the others was called. */
  onGone?: () => void;
}

/** Draws nothing. While it is on show, it reports how the rider's active ride ended. */
export const ActiveRequestCompletionObserver = (props: Props) => {
  const report = useEffectEvent((ended: Request | undefined, hasNext: boolean) => {
    const handle = ended && findHandler(ended, props);
    if (handle) handle(ended);
    else if (!hasNext) props.onGone?.();
  });

  useEffect(
    () =>
      reaction(
        () => RequestStore.activeRequest,
        (request, previous) => {
          if (!previous || request?.id === previous.id) return;
          // Another ride may merely have come before it.
          report(RequestStore.requestMap.get(previous.id), !!request);
        },
      ),
    [],
  );

  return null;
};

function findHandler(ended: Request, props: Props) {
  if (ended.status === RequestStatus.Completed) return props.onCompleted;
  if (!hasRideFailed(ended)) return undefined;
  return ended.status === RequestStatus.Cancelled ? props.onCancelled : props.onNoDriversAvailable;
}
