import type { PickerScreenProps } from './PickerScreenProps';
import { DatetimeView } from './DatetimeView';

export const DatetimeModal = ({ route, navigation }: PickerScreenProps<'DatetimeModal'>) => (
  <DatetimeView {...route.params} onDismiss={navigation.goBack} />
);
