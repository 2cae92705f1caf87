import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { hasFailed } from '@/app/rides/hasFailed';
import { RequestStore } from '@/app/rides/RequestStore';
import { useLeave } from '@/ui/navigation/useLeave';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { RequestCancellationView } from './RequestCancellationView';

interface RequestCancellationParams {
  requestId: string;
  serviceBrandPhotoUrl?: string;
  /** Called once the platform has cancelled the ride, before the screen closes. */
  onSuccessCallback: () => void;
}
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RequestCancellation]: RequestCancellationParams;
    }
  }
}

export const RequestCancellation = observer(() => {
  const { params } = useRoute<RouteOf<typeof ScreenName.RequestCancellation>>();
  const leave = useEffectEvent(useLeave());

  // Riders who are told that the ride won't come have nothing left to cancel.
  const request = RequestStore.requestMap.get(params.requestId);
  const isOver = !!request && hasFailed(request);
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  return (
    <RequestCancellationView
      requestId={params.requestId}
      onSuccessCallback={params.onSuccessCallback}
    />
  );
});
