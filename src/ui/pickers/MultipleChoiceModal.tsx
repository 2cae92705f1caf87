import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { MultipleChoiceModalView } from './MultipleChoiceModalView';

export const MultipleChoiceModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.MultipleChoiceModal>>();
  const { goBack } = useNavigation();
  return <MultipleChoiceModalView {...params} onDismiss={goBack} />;
};
