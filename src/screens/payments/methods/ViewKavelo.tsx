import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { ViewKaveloView } from './ViewKaveloView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewKavelo]: PaymentMethodParams;
    }
  }
}

export const ViewKavelo = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewKavelo>>();
  return <ViewKaveloView {...params} paymentMethodStore={PaymentMethodStore} />;
};
