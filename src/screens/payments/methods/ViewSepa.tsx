import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { ViewSepaView } from './ViewSepaView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewSepa]: PaymentMethodParams;
    }
  }
}

export const ViewSepa = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewSepa>>();
  return <ViewSepaView {...params} paymentMethodStore={PaymentMethodStore} />;
};
