import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { SelectTripTimeScreen } from './SelectTripTimeScreen';
import type { TimeScreenProps } from './useConfirmTime';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SelectTripTime]: Omit<TimeScreenProps, 'handleDismiss'>;
    }
  }
}

export const SelectTripTimeStackScreen = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.SelectTripTime>>();
  return <SelectTripTimeScreen {...params} handleDismiss={goBack} />;
};
