import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { ViewCreditCardView } from './ViewCreditCardView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewCreditCard]: PaymentMethodParams;
    }
  }
}

export const ViewCreditCard = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewCreditCard>>();
  return <ViewCreditCardView {...params} />;
};
