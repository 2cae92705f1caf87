import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Request } from '@/domain/records/Request';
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
  const { goBack, navigate } = useNavigation();

  return (
    <ScheduledTripView
      request={request}
      handleDismiss={() => {
        onCancelled();
        goBack();
      }}
      handleNavigateRequestCancellation={(params) =>
        navigate(ScreenName.RequestCancellation, params)
      }
    />
  );
};
