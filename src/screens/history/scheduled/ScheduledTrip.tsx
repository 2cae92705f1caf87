import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Request } from '@/domain/records/Request';
import { useClose } from '@/ui/navigation/useClose';
import { ScheduledTripView } from './ScheduledTripView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ScheduledTrip]: { request: Request; onCancelled: () => void };
    }
  }
}

export const ScheduledTrip = () => {
  const { request, onCancelled } = useRoute<RouteOf<typeof ScreenName.ScheduledTrip>>().params;
  const { navigate } = useNavigation();
  const close = useClose();

  return (
    <ScheduledTripView
      request={request}
      handleDismiss={() => {
        onCancelled();
        close();
      }}
      handleNavigateRequestCancellation={(params) =>
        navigate(ScreenName.RequestCancellation, params)
      }
    />
  );
};
