import { useState } from 'react';
import { isOngoing, PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { useLeaveWhen } from '@/ui/navigation/useLeaveWhen';

export interface RequestEditParams {
  requestId: string;
  serviceId: string;
}

/** The ride to edit with its service. Leaves the screen when the ride can't be changed, or ends. */
export function useEditedRequest({ requestId, serviceId }: RequestEditParams) {
  const request = RequestStore.requestMap.get(requestId);
  const service = ServiceStore.servicesMap.get(serviceId);
  const [isEditable] = useState(
    () => !!request && !!service && PRE_PICKUP_REQUEST_STATUSES.includes(request.status),
  );

  useLeaveWhen(!isEditable || !service || !request || !isOngoing(request));

  return isEditable && request && service ? { request, service } : null;
}
