import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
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

export const RequestCancellation = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.RequestCancellation>>();
  return (
    <RequestCancellationView
      requestId={params.requestId}
      onSuccessCallback={params.onSuccessCallback}
    />
  );
};
