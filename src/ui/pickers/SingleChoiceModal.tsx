import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { SingleChoiceView } from './SingleChoiceView';

export const SingleChoiceModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.SingleChoiceModal>>();
  const { goBack } = useNavigation();
  return <SingleChoiceView {...params} onDismiss={goBack} />;
};
