import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { hasRideFailed } from '@/app/rides/hasRideFailed';
import { RequestStore } from '@/app/rides/RequestStore';
import { useLeaveWhen } from '@/ui/navigation/useLeaveWhen';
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
  // Riders who are told that the ride won't come have nothing left to cancel.
  const request = RequestStore.requestMap.get(params.requestId);
  useLeaveWhen(!!request && hasRideFailed(request));

  return (
    <RequestCancellationView
      requestId={params.requestId}
      onSuccessCallback={params.onSuccessCallback}
    />
  );
});
