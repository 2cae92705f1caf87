import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { AddressModalView } from './AddressModalView';

export const AddressModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.Address>>();
  const { goBack } = useNavigation();
  return <AddressModalView {...params} onDismiss={goBack} />;
};
