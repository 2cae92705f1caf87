import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { isOngoing, PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';

export interface RequestEditParams {
  requestId: string;
  serviceId: string;
}

/** The ride to edit with its service. Leaves the screen when the ride can't be changed, or ends. */
export function useEditedRequest({ requestId, serviceId }: RequestEditParams) {
  const navigation = useNavigation();
  const request = RequestStore.requestMap.get(requestId);
  const service = ServiceStore.servicesMap.get(serviceId);
  const [isEditable] = useState(
    () => !!request && !!service && PRE_PICKUP_REQUEST_STATUSES.includes(request.status),
  );

  const isOver = !isEditable || !request || !isOngoing(request);
  // Another screen may lie above this one: it isn't the one to leave.
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isOver && isFocused) navigation.goBack();
  }, [isOver, isFocused, navigation]);

  return isEditable && request && service ? { request, service } : null;
}
