import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AddKaveloView } from './AddKaveloView';

export interface AddKaveloParams {
  onPaymentMethodSuccessfullyAdded: (paymentMethodId: string) => unknown;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddKavelo]: AddKaveloParams;
    }
  }
}

export const AddKavelo = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.AddKavelo>>();
  return <AddKaveloView {...params} />;
};
