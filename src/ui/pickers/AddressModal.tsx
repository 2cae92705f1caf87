import { AddressModalView } from './AddressModalView';
import type { PickerScreenProps } from './PickerScreenProps';

export const AddressModal = ({ route, navigation }: PickerScreenProps<'Address'>) => (
  <AddressModalView {...route.params} onDismiss={navigation.goBack} />
);
