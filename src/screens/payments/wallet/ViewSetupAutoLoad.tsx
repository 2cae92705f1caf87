import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { ViewSetupAutoLoadView } from './ViewSetupAutoLoadView';
import type { WalletSettingsParams } from './WalletSettingsParams';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewSetupAutoLoad]: WalletSettingsParams;
    }
  }
}

export const ViewSetupAutoLoad = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewSetupAutoLoad>>();

  return (
    <ViewSetupAutoLoadView
      {...params}
      handleNavigateSelectPaymentMethod={(picker) =>
        navigation.navigate(ScreenName.SelectRiderPaymentMethod, picker)
      }
    />
  );
};
