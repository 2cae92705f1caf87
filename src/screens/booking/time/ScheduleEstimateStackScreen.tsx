import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { ScheduleEstimate, type ScheduleEstimateProps } from './ScheduleEstimate';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ScheduleEstimate]: Omit<ScheduleEstimateProps, 'handleDismiss'>;
    }
  }
}

export const ScheduleEstimateStackScreen = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ScheduleEstimate>>();
  return <ScheduleEstimate {...params} handleDismiss={goBack} />;
};
