import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { useLeave } from '@/ui/navigation/useLeave';
import { ConfirmPurchaseView } from './ConfirmPurchaseView';

export interface ConfirmPurchaseParams {
  title: string;
  /** Asked at each drawing, so that a price which has just changed shows. */
  getPriceSubtitle: () => string;
  terms: string;
  termsUrl?: string | null;
  /** Shown once the purchase has succeeded. */
  confirmationText: string;
  /** Tells whether the rider has bought. Shows its own failures, and never fails. */
  onPressPurchase: (paymentMethodId: string) => Promise<boolean>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ConfirmPurchase]: ConfirmPurchaseParams;
    }
  }
}

/** Asks the rider to confirm a purchase, and with which card they pay. */
export const ConfirmPurchase = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ConfirmPurchase>>();

  return (
    <ConfirmPurchaseView
      {...params}
      handleDismiss={useLeave()}
      handleNavigateSelectPaymentMethod={(next) =>
        navigation.navigate(ScreenName.SelectRiderPaymentMethod, next)
      }
      handleNavigateWebView={(link) => void WebViewHelper.handleLink(link)}
    />
  );
};
