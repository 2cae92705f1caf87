import type { PickerScreenProps } from './PickerScreenProps';
import { MultipleChoiceModalView } from './MultipleChoiceModalView';

export const MultipleChoiceModal = ({
  route,
  navigation,
}: PickerScreenProps<'MultipleChoiceModal'>) => (
  <MultipleChoiceModalView {...route.params} onDismiss={navigation.goBack} />
);
