import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RiderPaymentMethodsView } from './RiderPaymentMethodsView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RiderPaymentMethods]: NoParams;
    }
  }
}

export const RiderPaymentMethods = () => {
  const navigation = useNavigation();

  return (
    <RiderPaymentMethodsView
      handleNavigateViewDefaultPaymentMethod={() =>
        navigation.navigate(ScreenName.ViewDefaultPaymentMethod)
      }
      handleNavigateViewCreditCard={(params) =>
        navigation.navigate(ScreenName.ViewCreditCard, params)
      }
      handleNavigateViewSepa={(params) => navigation.navigate(ScreenName.ViewSepa, params)}
      handleNavigateViewKavelo={(params) => navigation.navigate(ScreenName.ViewKavelo, params)}
      handleNavigateViewWallet={() => navigation.navigate(ScreenName.ViewWallet)}
      handleNavigateAddPaymentMethod={(params) =>
        navigation.navigate(ScreenName.GroupAddPaymentMethod, {
          screen: ScreenName.AddPaymentMethod,
          params,
        })
      }
    />
  );
};
