import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';

export interface RequestEditParams {
  requestId: string;
  serviceId: string;
}

/** The ride to edit with its service. Leaves the screen when the ride can't be changed any more. */
export function useEditedRequest({ requestId, serviceId }: RequestEditParams) {
  const navigation = useNavigation();
  const request = RequestStore.requestMap.get(requestId);
  const service = ServiceStore.servicesMap.get(serviceId);
  const [isEditable] = useState(
    () => !!request && !!service && PRE_PICKUP_REQUEST_STATUSES.includes(request.status),
  );

  useLayoutEffect(() => {
    if (!isEditable) navigation.goBack();
  }, [isEditable, navigation]);

  return isEditable && request && service ? { request, service } : null;
}
