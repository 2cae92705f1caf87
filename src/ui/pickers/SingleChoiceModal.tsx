import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { SingleChoiceView } from './SingleChoiceView';

export const SingleChoiceModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.SingleChoiceModal>>();
  return <SingleChoiceView {...params} onDismiss={useLeave()} />;
};
