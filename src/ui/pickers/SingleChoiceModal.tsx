import type { PickerScreenProps } from './PickerScreenProps';
import { SingleChoiceView } from './SingleChoiceView';

export const SingleChoiceModal = ({
  route,
  navigation,
}: PickerScreenProps<'SingleChoiceModal'>) => (
  <SingleChoiceView {...route.params} onDismiss={navigation.goBack} />
);
