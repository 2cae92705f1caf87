import { useNavigation, useRoute } from '@react-navigation/native';
import type { FarePassScreenStateType } from '@/app/navigation/FarePassScreenStateType';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { FarePassView } from './FarePassView';

export type FarePassScreenState =
  | { type: FarePassScreenStateType.FarePass; farePassId: string }
  | { type: FarePassScreenStateType.FarePassAllocation; allocationId: string };

export interface FarePassParams {
  /** The screen's title. */
  farePassName: string;
  state: FarePassScreenState;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewFarePass]: FarePassParams;
    }
  }
}

/** A pass to buy, or one that the rider has. */
export const FarePass = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewFarePass>>();

  return (
    <FarePassView
      state={params.state}
      handleNavigateConfirmPurchase={(next) =>
        navigation.navigate(ScreenName.ConfirmPurchase, next)
      }
      handleNavigateWebView={(link) => void WebViewHelper.handleLink(link)}
    />
  );
};
