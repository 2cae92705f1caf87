import { useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { useFetched } from '@/ui/state/useFetched';
import { ViewWalletView } from './ViewWalletView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewWallet]: NoParams;
    }
  }
}

/** What is in the rider's wallet, and what went in and out. */
export const ViewWallet = observer(() => {
  const navigation = useNavigation();

  const isFocused = useIsFocused();
  useEffect(() => void PaymentMethodStore.fetchPaymentMethods(), [isFocused]);
  // The wallet itself may come only now.
  const occasion = `${isFocused} ${PaymentMethodStore.getWallet()?.id}`;
  const { answer: hasCome, refresh } = useFetched(
    PaymentMethodStore.getWalletTransactions,
    occasion,
  );
  // They also come while the form for a top-up lies above this screen, and hides them.
  const { walletTransactions } = PaymentMethodStore;
  useEffect(() => {
    if (isFocused) PaymentMethodStore.noteTopUpsShown();
  }, [isFocused, walletTransactions]);

  return (
    <ViewWalletView
      hasFailed={hasCome === false}
      handleRetry={refresh}
      handleNavigateViewAddBalance={(params) =>
        navigation.navigate(ScreenName.ViewAddBalance, params)
      }
      handleNavigateViewSetupAutoLoad={(params) =>
        navigation.navigate(ScreenName.ViewSetupAutoLoad, params)
      }
    />
  );
});
