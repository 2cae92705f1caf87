import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { AddressModalView } from './AddressModalView';

export const AddressModal = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.Address>>();
  return <AddressModalView {...params} onDismiss={useLeave()} />;
};
