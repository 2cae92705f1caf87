import { useState } from 'react';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';

/** The rider's active ride. Once it is completed, it stays until the next screen is there. */
export function useFollowedRide(): Request | null {
  const { activeRequest, requestMap } = RequestStore;
  const [followedId, setFollowedId] = useState(activeRequest?.id);
  const followed = followedId ? requestMap.get(followedId) : undefined;
  if (followed?.status === RequestStatus.Completed) return followed;

  if (activeRequest && activeRequest.id !== followedId) setFollowedId(activeRequest.id);
  return activeRequest;
}
