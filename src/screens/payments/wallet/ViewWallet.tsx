import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { ViewWalletView } from './ViewWalletView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewWallet]: NoParams;
    }
  }
}

/** What is in the rider's wallet, and what went in and out. */
export const ViewWallet = () => {
  const navigation = useNavigation();

  const isFocused = useIsFocused();
  useEffect(() => {
    void PaymentMethodStore.fetchPaymentMethods();
    void PaymentMethodStore.getWalletTransactions();
  }, [isFocused]);

  return (
    <ViewWalletView
      handleNavigateViewAddBalance={(params) =>
        navigation.navigate(ScreenName.ViewAddBalance, params)
      }
      handleNavigateViewSetupAutoLoad={(params) =>
        navigation.navigate(ScreenName.ViewSetupAutoLoad, params)
      }
    />
  );
};
