import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { DatetimeView } from './DatetimeView';

export const DatetimeModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.DatetimeModal>>();
  const { goBack } = useNavigation();
  return <DatetimeView {...params} onDismiss={goBack} />;
};
