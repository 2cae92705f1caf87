import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { TipStore } from '@/app/tips/TipStore';
import type { Request } from '@/domain/records/Request';
import { PastTripView } from './PastTripView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PastTrip]: { request: Request };
    }
  }
}

export const PastTrip = () => {
  const { request } = useRoute<RouteOf<typeof ScreenName.PastTrip>>().params;
  const { navigate } = useNavigation();

  return (
    <PastTripView
      request={request}
      tipStore={TipStore}
      handleNavigateEmissionDetails={(params) => navigate(ScreenName.EmissionsDetails, params)}
      handleNavigateDiscountDetails={(params) => navigate(ScreenName.DiscountDetails, params)}
    />
  );
};
