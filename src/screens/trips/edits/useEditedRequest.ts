import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { isOngoing, PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { useLeave } from '@/ui/navigation/useLeave';
import { useEffectEvent } from '@/ui/state/useEffectEvent';

export interface RequestEditParams {
  requestId: string;
  serviceId: string;
}

/** The ride to edit with its service. Leaves the screen when the ride can't be changed, or ends. */
export function useEditedRequest({ requestId, serviceId }: RequestEditParams) {
  const leave = useEffectEvent(useLeave());
  const request = RequestStore.requestMap.get(requestId);
  const service = ServiceStore.servicesMap.get(serviceId);
  const [isEditable] = useState(
    () => !!request && !!service && PRE_PICKUP_REQUEST_STATUSES.includes(request.status),
  );

  const isOver = !isEditable || !service || !request || !isOngoing(request);
  // The fare's details may lie above this screen. It is left once it is in front again.
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isOver && isFocused) leave();
  }, [isOver, isFocused]);

  return isEditable && request && service ? { request, service } : null;
}
