import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { ViewAddBalanceView } from './ViewAddBalanceView';
import type { WalletSettingsParams } from './WalletSettingsParams';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewAddBalance]: WalletSettingsParams;
    }
  }
}

export const ViewAddBalance = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewAddBalance>>();

  return (
    <ViewAddBalanceView
      {...params}
      handleNavigateSelectPaymentMethod={(picker) =>
        navigation.navigate(ScreenName.SelectRiderPaymentMethod, picker)
      }
    />
  );
};
