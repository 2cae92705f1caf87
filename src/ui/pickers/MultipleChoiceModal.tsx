import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { MultipleChoiceModalView } from './MultipleChoiceModalView';

export const MultipleChoiceModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.MultipleChoiceModal>>();
  return <MultipleChoiceModalView {...params} onDismiss={useLeave()} />;
};
