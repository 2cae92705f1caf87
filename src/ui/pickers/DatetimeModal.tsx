import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { DatetimeView } from './DatetimeView';

export const DatetimeModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.DatetimeModal>>();
  return <DatetimeView {...params} onDismiss={useLeave()} />;
};
